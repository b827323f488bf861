import { runExclusively } from './exclusively';
import { followServerEvents } from './serverEvents';
import {
  followOpenedNotifications,
  hideNotifications,
  type OpenedNotification,
  showNotification,
  type SystemNotification,
} from './systemNotifications';

export type PushDevice = { id: string };

/** A message of the customer's inbox, whole. */
export type OpenedInboxItem = {
  /** Ends with "WebView" or "URLScheme". */
  type: string;
  time: string;
  /** HTML for the first type, an address for the second. */
  content: string | null;
  extra: { type: string | null; ctaTitle: string | null; ctaDeepLink: string | null };
};

type PushSettings = {
  /** Another one for each customer of the device: what was meant for one never reaches the next. */
  deviceId: string;
  /** Where the local back end plays the service. */
  localAddress: string | undefined;
};

function show(data: string) {
  const { notifications }: { notifications: SystemNotification[] } = JSON.parse(data);
  for (const notification of notifications) void showNotification(notification);
}

/**
 * Brings messages to this device. This adapter speaks to the local back end, and hears it only while the app runs;
 * a build for customers needs the vendor's own behind the same methods.
 */
class PushAdapter {
  private settings: PushSettings | undefined;
  /** While it is there, messages are listened for. */
  private listening: { device: PushDevice; stopper: AbortController } | undefined;
  private listeners = new Set<(device: PushDevice) => void>();

  launch(settings: PushSettings): void {
    this.settings = settings;
  }

  /** None before the launch, and none where there is no service. */
  getCurrentDevice(): PushDevice | null {
    return this.settings?.localAddress ? { id: this.settings.deviceId } : null;
  }

  /** By which senders choose whom they write to, and in which language. */
  async describeDevice(description: { language: string; appCountry: string }): Promise<void> {
    const device = this.getCurrentDevice();
    if (device) await this.call(device, { method: 'PUT', body: JSON.stringify(description) });
  }

  isRemoteNotificationsEnabled(): boolean {
    return this.listening !== undefined;
  }

  enableRemoteNotifications(): void {
    const device = this.getCurrentDevice();
    if (this.listening || !device) return;
    const stopper = new AbortController();
    this.listening = { device, stopper };
    // One tab of a browser listens for all.
    void runExclusively('push', () => this.listen(device, stopper.signal));
    this.listeners.forEach((tell) => tell(device));
  }

  async disableRemoteNotifications(): Promise<void> {
    if (!this.listening) return;
    const { device, stopper } = this.listening;
    stopper.abort();
    this.listening = undefined;
    // Whoever uses the device next must not open them.
    void hideNotifications();
    await this.call(device, { method: 'DELETE' });
  }

  onDeviceRegistered(tell: (device: PushDevice) => void): () => void {
    this.listeners.add(tell);
    return () => void this.listeners.delete(tell);
  }

  onNotificationOpened(tell: (notification: OpenedNotification) => void): () => void {
    return followOpenedNotifications((notification) => {
      tell(notification);
      // It lies in the inbox as well, and has been read. Nothing is lost when nobody hears of it.
      this.openInboxItem(notification.id).catch(() => undefined);
    });
  }

  /** By the `notification` of an item that the back end listed. The customer has read it from then on. */
  async openInboxItem(notification: string): Promise<OpenedInboxItem> {
    const address = this.settings?.localAddress;
    if (!address) throw new Error('There is no push service');
    const answer = await fetch(`${address}/inbox/${encodeURIComponent(notification)}`, {
      method: 'POST',
    });
    if (!answer.ok) throw new Error(`The push service answered ${answer.status}`);
    return answer.json();
  }

  private async listen(device: PushDevice, signal: AbortSignal): Promise<void> {
    if (signal.aborted) return;
    const stop = followServerEvents(`${this.settings!.localAddress}/live/${device.id}`, show);
    await new Promise((resolve) => signal.addEventListener('abort', resolve));
    stop();
  }

  private async call(device: PushDevice, request: RequestInit): Promise<void> {
    const answer = await fetch(`${this.settings!.localAddress}/devices/${device.id}`, request);
    if (!answer.ok) throw new Error(`The push service answered ${answer.status}`);
  }
}

export const push = new PushAdapter();
