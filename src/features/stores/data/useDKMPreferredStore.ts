import { useStore } from '@/app/store/useStore';
import { describeStore } from './describeStore';
import { useDevicePlace } from './useDevicePlace';
import { useDKMPreferredStorePreference } from './useDKMPreferredStorePreference';
import { usePreferredBranchPlace } from './usePreferredBranchPlace';

/**
 * The main brand's store. Whatever differs from store to store (prices, promotions, aisles, crowd) is asked with
 * `preferredStoreID` among the variables of its query key: choosing another store then shows its own answers.
 */
export function useDKMPreferredStore() {
  const localId = useStore((state) => state.preferredStoreID);
  const { branch, preferredStoreBranchID, isLoading, isError, refetch } =
    useDKMPreferredStorePreference();
  const { answer: ofAccount, isLoading: isAccountLoading } = usePreferredBranchPlace(branch);
  const { answer: ofDevice, isLoading: isDeviceLoading } = useDevicePlace();
  const isFromDevice =
    ofAccount.is === 'none' || (ofAccount.is === 'failed' && ofDevice.is === 'some');
  return {
    ...describeStore(isFromDevice ? ofDevice : ofAccount),
    hasPreferredStore: Boolean(preferredStoreBranchID ?? localId),
    /** A store is chosen, and what is known of it too old to go by. */
    isPlaceLoading: isAccountLoading || isDeviceLoading,
    isLoading,
    isError,
    refetch,
  };
}
