import { CountryCode } from '@/api/schema/enums';
import { getFeatureFlag } from '@/app/configuration/featureFlags';
import { RemoteConfig } from '@/app/configuration/RemoteConfig';
import { useStore } from '@/app/store/useStore';
import { isLoggedIn } from '@/identity/session/predicates';
import { useEncryptedStore } from '@/identity/session/useEncryptedStore';
import { getDeviceRegion } from '@/platform/deviceLocale';

/** Belgium, unless the app is open to France and the device is French. */
export const getDefaultAppCountry = (): CountryCode =>
  getFeatureFlag('yeltoFrance') && getDeviceRegion() === 'FR' ? CountryCode.Fr : CountryCode.Be;

/** Fixes the country of the first start. Later starts keep what is stored. */
export function initializeRegionalisation(): void {
  const { appCountryStatus, setInitializedAppCountry } = useStore.getState();
  if (appCountryStatus !== 'loading') return;
  setInitializedAppCountry(getDefaultAppCountry());

  if (RemoteConfig.hasAnswered()) return;
  // The first screen didn't wait for the configuration; its answer still counts, unless the customer was faster. Nobody
  // is moved to another country's shops while they are in one: they are asked at the next start.
  const stop = RemoteConfig.subscribe(() => {
    stop();
    const isInShops = isLoggedIn(useEncryptedStore.getState());
    if (useStore.getState().appCountryStatus === 'initialized' && !isInShops) {
      setInitializedAppCountry(getDefaultAppCountry());
    }
  });
}
