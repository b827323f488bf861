import { refetchFailed } from '@/app/cache/refetchFailed';
import {
  isDKMInMaintenanceMode,
  isPektoInMaintenanceMode,
} from '@/app/configuration/maintenanceModes';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import { useDKMPreferredStore } from './useDKMPreferredStore';
import { usePlaceDetail } from './usePlaceDetail';
import { useRiloPreferredStore } from './useRiloPreferredStore';

/** Both brands' preferred stores, as far as the brands are open. */
export function usePreferredStores() {
  const dkmStore = useDKMPreferredStore();
  const riloStore = useRiloPreferredStore();
  const dkm = usePlaceDetail({ placeId: dkmStore.preferredStorePlace?.placeId });
  const rilo = usePlaceDetail({ placeId: riloStore.preferredStorePlace?.placeId });

  const isDkmClosed = useRemoteConfig(isDKMInMaintenanceMode);
  const isDkmOpen = useFeatureFlag('dkm') && !isDkmClosed;
  // The web shop's maintenance, not the brand's own, hides the second brand's store.
  const isWebShopClosed = useRemoteConfig(isPektoInMaintenanceMode);
  const isRiloOpen = useFeatureFlag('rilo') && !isWebShopClosed;

  const chosen = [...(isDkmOpen ? [dkmStore] : []), ...(isRiloOpen ? [riloStore] : [])];
  const preferred = [
    ...(isDkmOpen && dkmStore.preferredStorePlace ? [dkm] : []),
    ...(isRiloOpen && riloStore.preferredStorePlace ? [rilo] : []),
  ];
  const missing = preferred.filter(({ place }) => !place);
  const stores = preferred.flatMap(({ place }) => (place?.storeType ? place : []));
  return {
    stores,
    isLoading:
      chosen.some(({ preferredStoreID }) => preferredStoreID.is === 'unknown') ||
      missing.some(({ isLoading }) => isLoading),
    /** None could be fetched. */
    isError:
      stores.length === 0 &&
      (missing.length > 0 ||
        chosen.some(({ preferredStoreID }) => preferredStoreID.is === 'failed')),
    refetch: refetchFailed,
  };
}
