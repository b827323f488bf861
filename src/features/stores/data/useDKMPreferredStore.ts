import { useStore } from '@/app/store/useStore';
import { useDevicePlace } from './useDevicePlace';
import { useDKMPreferredStorePreference } from './useDKMPreferredStorePreference';
import { usePreferredBranchPlace } from './usePreferredBranchPlace';

/**
 * The main brand's store. Whatever differs from store to store (prices, promotions, aisles, crowd) is asked with
 * `preferredStoreID` among the variables of its query key: choosing another store then shows its own answers.
 */
export function useDKMPreferredStore() {
  const localId = useStore((state) => state.preferredStoreID);
  const { preferredStoreBranchID, isLoading, isError, refetch } = useDKMPreferredStorePreference();
  const storeOfDevice = useDevicePlace();
  const storeOfAccount = usePreferredBranchPlace(preferredStoreBranchID);
  const preferredStorePlace = storeOfAccount.place ?? storeOfDevice.place;
  return {
    hasPreferredStore: Boolean(preferredStoreBranchID ?? localId),
    preferredStorePlace,
    preferredStoreName: preferredStorePlace?.commercialName ?? undefined,
    preferredStoreID: preferredStorePlace?.placeId,
    /** A store is chosen, its place id on the way: what depends on the store had better wait. */
    isPlaceLoading: storeOfAccount.isLoading || storeOfDevice.isLoading,
    isLoading,
    isError,
    refetch,
  };
}
