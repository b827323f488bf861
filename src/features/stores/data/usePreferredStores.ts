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
  const dkm = usePlaceDetail({ placeId: dkmStore.preferredStoreID });
  const rilo = usePlaceDetail({ placeId: riloStore.preferredStoreID });

  const isDkmClosed = useRemoteConfig(isDKMInMaintenanceMode);
  const isDkmOpen = useFeatureFlag('dkm') && !isDkmClosed;
  // The web shop's maintenance, not the brand's own, hides the second brand's store.
  const isWebShopClosed = useRemoteConfig(isPektoInMaintenanceMode);
  const isRiloOpen = useFeatureFlag('rilo') && !isWebShopClosed;

  const chosen = [...(isDkmOpen ? [dkmStore] : []), ...(isRiloOpen ? [riloStore] : [])];
  const preferred = [
    ...(isDkmOpen && dkmStore.preferredStoreID ? [dkm] : []),
    ...(isRiloOpen && riloStore.preferredStoreID ? [rilo] : []),
  ];
  const missing = preferred.filter(({ place }) => !place);
  const stores = preferred.flatMap(({ place }) => (place?.storeType ? place : []));
  return {
    stores,
    isLoading: chosen.some(isLookedUp) || missing.some(({ isLoading }) => isLoading),
    /** None could be fetched. */
    isError: stores.length === 0 && (missing.length > 0 || chosen.some(isUnknown)),
    refetch: refetchFailed,
  };
}

type ChosenStore = Pick<
  ReturnType<typeof useDKMPreferredStore>,
  'hasPreferredStore' | 'isError' | 'isLoading' | 'isPlaceLoading' | 'preferredStoreID'
>;

const isLookedUp = ({ preferredStoreID, isLoading, isPlaceLoading }: ChosenStore) =>
  !preferredStoreID && (isLoading || isPlaceLoading);

/** Whether there is one, or which, couldn't be found out. */
const isUnknown = ({ preferredStoreID, hasPreferredStore, isError }: ChosenStore) =>
  !preferredStoreID && (isError || hasPreferredStore);
