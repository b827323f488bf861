import { env } from '@/app/buildSettings';
import { DEFAULT_REMOTE_CONFIG } from '@/app/configuration/defaultRemoteConfig';
import { RemoteConfig } from '@/app/configuration/RemoteConfig';
import { initializeRegionalisation } from '@/app/country/initializeRegionalisation';
import { initializeA11y } from '@/app/device/initializeA11y';
import { endWithin } from '@/app/helpers/endWithin';
import { DEFAULT_APP_LANGUAGE } from '@/app/language/supportedLanguages';
import { getImpervaUrl } from '@/app/server/impervaUrl';
import { useStore } from '@/app/store/useStore';
import { Analytics } from '@/identity/analytics/analytics';
import { AppsFlyer } from '@/identity/attribution/AppsFlyer';
import { Usabilla } from '@/identity/feedback/Usabilla';
import { B2CService } from '@/identity/provider/B2CService';
import { getShownLanguage } from '@/i18n/engine';
import { initImperva } from '@/platform/antiBot';

/** The first screen waits no longer for either group of services. What comes later is applied when it comes. */
const LONGEST_WAIT = 1_000;

export const fetchConfiguration = () =>
  Promise.all([RemoteConfig.setDefaults(DEFAULT_REMOTE_CONFIG), RemoteConfig.init()]);

const OUTSIDE_SERVICES = [
  () => Analytics.init(),
  () => initImperva({ challengeUrl: getImpervaUrl(), isPlayed: env.API === 'Local' }),
  () => Usabilla.init(),
  () => AppsFlyer.init(),
];

/** In this order: country, feedback and all features ask the configuration. */
export async function startServices(configuration: Promise<unknown>): Promise<void> {
  B2CService.rehydrate(useStore.getState().apiEnv, getShownLanguage() ?? DEFAULT_APP_LANGUAGE);
  await endWithin(LONGEST_WAIT, configuration);
  initializeA11y();
  initializeRegionalisation();
  RemoteConfig.subscribe(() => {
    if (!Usabilla.initialized) Usabilla.init();
  });
  await endWithin(LONGEST_WAIT, Promise.allSettled(OUTSIDE_SERVICES.map(async (start) => start())));
}
