import type { CountryCode } from '@/api/schema/enums';
import { env } from '@/app/buildSettings';
import { renewCache } from '@/app/cache/persistence';
import { isObjectAndIsNotEmpty } from '@/app/helpers/values';
import { AppStorage } from '@/app/storage/appStorage';
import { useStore } from '@/app/store/useStore';

/** Brands, basket, lists and payment of one country mean nothing in the other: all of it starts afresh. */
function changeAppCountry(country: CountryCode): void {
  const state = useStore.getState();
  if (env.canDebug && isObjectAndIsNotEmpty(state.debugFlags)) state.setDebugFeatureFlags(null);
  state.setPreferredAppCountry(country);

  renewCache();
  AppStorage.clearStorage();

  // The first of these writes the whole state back, the new country included.
  state.resetAnalyticsSlice();
  state.resetDKMSlice();
  state.resetPektoBasketSlice();
  state.resetPektoCheckoutSlice();
  state.resetPektoOrderManagementSlice();
  state.resetPektoSlice();
  state.resetPektoStories();
  state.resetPektoWelcomeCarouselSlice();
  state.resetFavoritesSlice();
  state.resetGdprSlice();
  state.resetNotificareSlice();
  state.resetRiloSlice();
  state.resetPaymentRequestSlice();
  state.resetSeamlessPaySlice();
  state.resetShoppingListsSlice();
  state.resetUISlice();
}

export const useChangeAppCountry = () => changeAppCountry;
