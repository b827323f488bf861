import { useEffect } from 'react';
import { MAX_GCTIME, TIME_ONE_DAY } from '@/app/configuration/appConstants';
import { useStore } from '@/app/store/useStore';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { useDKMChangePreferredStore } from './useDKMChangePreferredStore';
import { usePlaceDetail } from './usePlaceDetail';

/** Many screens read the preferred store at once; one of them moves it to the account. */
let movedStoreId: string | null = null;

/**
 * The store chosen on this device before there was an account. Once the customer has one, it replaces the account's,
 * and the device forgets it as soon as the server has it.
 */
export function useStoreOfDevice({ isPreferenceLoading }: { isPreferenceLoading: boolean }) {
  const placeId = useStore((state) => state.preferredStoreID);
  const isRegistered = useIsUserRegistered();
  const changePreferredStore = useDKMChangePreferredStore();
  const { place, isLoading } = usePlaceDetail({
    placeId,
    staleTime: TIME_ONE_DAY,
    gcTime: MAX_GCTIME,
  });

  useEffect(() => {
    if (!placeId) movedStoreId = null;
    if (!isRegistered || isPreferenceLoading || !place?.branchId) return;
    if (movedStoreId === place.placeId) return;
    movedStoreId = place.placeId;
    changePreferredStore(place);
  }, [placeId, place, isRegistered, isPreferenceLoading, changePreferredStore]);

  return { place, isLoading };
}
