/*
 * Starts the attribution module, switches it on or off and passes events to it through one shared
 * object, keeping rejected calls away from those who use it.
 */
import { env } from '@/app/buildSettings';
import { APPS_FLYER_DEV_KEY, APPS_FLYER_IOS_APP_ID } from '@/app/configuration/appConstants';
import { createLogger } from '@/app/logging/logger';
import { attribution } from '@/platform/attribution';
import { getLocalSink } from '../localSink';

const logger = createLogger('📈 AppsFlyer');

/** Tells which campaigns bring customers who sign in or register. */
class AppsFlyerService {
  initialized = false;

  /** A start that failed isn't tried again before the app's next one. */
  async init(): Promise<void> {
    if (this.initialized) return;
    try {
      await attribution.start({
        devKey: APPS_FLYER_DEV_KEY,
        isDebug: env.isDebugBuild,
        appId: APPS_FLYER_IOS_APP_ID,
        onInstallConversionDataListener: false,
        localAddress: getLocalSink('attribution'),
      });
      // Reached only when start has succeeded, so a failed one leaves this false.
      this.initialized = true;
    } catch (error) {
      logger.error('Failed to initialize AppsFlyer: ', error);
    }
  }

  set enabled(isEnabled: boolean) {
    // The module asks the opposite question: enabled = false becomes stop(true).
    attribution.stop(!isEnabled);
  }

  async logEvent(name: string, values: Record<string, unknown>): Promise<void> {
    // A rejected event is dropped without a log, and the caller's await still ends normally.
    await attribution.logEvent(name, values).catch(() => {});
  }
}

export const AppsFlyer = new AppsFlyerService();
