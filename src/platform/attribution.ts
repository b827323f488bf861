import { Sink } from './sink';

export type AttributionSettings = {
  devKey: string;
  isDebug: boolean;
  appId: string;
  onInstallConversionDataListener: boolean;
  /** Where the local back end plays the service. */
  localAddress: string | undefined;
};

/**
 * Finds out which campaign brought a customer. This adapter speaks to the local back end; a build for
 * customers needs the vendor's own behind the same methods.
 */
class AttributionAdapter {
  private sink: Sink | undefined;
  private isStopped = false;

  async start({ localAddress }: AttributionSettings): Promise<void> {
    this.sink = localAddress ? new Sink(localAddress) : undefined;
  }

  /** May be called before the start. */
  stop(isStopped: boolean): void {
    this.isStopped = isStopped;
    if (isStopped) this.sink?.forget();
  }

  async logEvent(name: string, values: Record<string, unknown>): Promise<void> {
    if (!this.isStopped) this.sink?.send({ name, ...values });
  }
}

export const attribution = new AttributionAdapter();
