import { storeStorage } from '@/app/storage/storeStorage';
import { setGlobalConsentContext, toggleSDKsForCookies } from '@/identity/consent/consentEffects';
import { Tracing } from '@/identity/tracing/tracing';
import { createAppState } from './appState';
import { migrate } from './migrateAppState';
import { migrateToSingleStore } from './migrateToSingleStore';
import { createPersistedStore } from './persistedStore';

/**
 * The one store of the app's own state, put together from the slices of every area. What the server
 * knows belongs into the query cache instead.
 */
export const useStore = createPersistedStore(createAppState, {
  name: 'app-state',
  version: 2,
  storage: storeStorage,
  transientFields: [
    'activeItemId',
    'activeItemScrollIndex',
    'currentError',
    'isBottomTabBarVisible',
    'modalQueue',
    'onboardingCompletedCallback',
    'riloOnboardingCompletedCallback',
    'transversalListConversion',
    'activeProductFilter',
    'pendingProductFilter',
    'dkmProductSearch',
    'transversalProductSearch',
    'pektoProductSearch',
    'recipesProductSearch',
    'riloProductSearch',
  ],
  migrate,
  onRestored(store) {
    const { apiEndpoint, apiEnv, appLanguage, appCountry, cookies } = store.getState();
    migrateToSingleStore(store);
    Tracing.context = { apiEndpoint, apiEnv, appLanguage, appCountry };
    setGlobalConsentContext(cookies);
    toggleSDKsForCookies(cookies);
  },
});
