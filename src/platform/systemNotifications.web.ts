import type { OpenedNotification, SystemNotification } from './systemNotifications';

export type { OpenedNotification, SystemNotification };

const listeners = new Set<(notification: OpenedNotification) => void>();
const tellAll = (notification: OpenedNotification) =>
  listeners.forEach((tell) => tell(notification));

/** Through the service worker, where there is one: the notification can then be opened when the app is closed. */
export async function showNotification({ id, title, message, url }: SystemNotification) {
  // Several tabs may show the same one: the browser then keeps the last.
  const options = { body: message, tag: id, icon: '/mark.svg', data: { id, url } };
  const registration = await navigator.serviceWorker?.getRegistration();
  if (registration?.active) return registration.showNotification(title, options);
  new Notification(title, options).addEventListener('click', () => {
    window.focus();
    tellAll({ id, url });
  });
}

export async function hideNotifications() {
  const registration = await navigator.serviceWorker?.getRegistration();
  const shown = (await registration?.getNotifications()) ?? [];
  shown.forEach((notification) => notification.close());
}

/** Shared with `public/service-worker.js`, which keeps an opened notification until a page asks for it. */
const TAKE_OPENED = 'take-opened-notification';

export function followOpenedNotifications(tell: (notification: OpenedNotification) => void) {
  const worker = navigator.serviceWorker;
  const ask = async () => (await worker.getRegistration())?.active?.postMessage(TAKE_OPENED);
  const hear = ({ data }: MessageEvent) => {
    if (data === 'notification-opened') void ask();
    else if (data?.openedNotification) tell(data.openedNotification);
  };
  listeners.add(tell);
  worker?.addEventListener('message', hear);
  if (worker) void ask();
  return () => {
    listeners.delete(tell);
    worker?.removeEventListener('message', hear);
  };
}
