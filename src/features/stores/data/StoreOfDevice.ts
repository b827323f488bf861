import { useEffect } from 'react';
import { useStore } from '@/app/store/useStore';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { useDKMChangePreferredStore } from './useDKMChangePreferredStore';
import { useDKMPreferredStorePreference } from './useDKMPreferredStorePreference';
import { useDevicePlace } from './useDevicePlace';

/** Tried once in each run of the app: a refused change comes with a button to try it again. */
let movedStoreId: string | null = null;

/**
 * Drawn once, for as long as somebody is signed in. The store chosen on this device before there was an account
 * replaces the account's as soon as there is one. The device forgets it when the server has it.
 */
export function StoreOfDevice() {
  const placeId = useStore((state) => state.preferredStoreID);
  const isRegistered = useIsUserRegistered();
  const { isLoading } = useDKMPreferredStorePreference();
  const { place } = useDevicePlace();
  const changePreferredStore = useDKMChangePreferredStore();

  useEffect(() => {
    if (!placeId) movedStoreId = null;
    if (!isRegistered || isLoading || !place?.branchId) return;
    if (movedStoreId === place.placeId) return;
    movedStoreId = place.placeId;
    changePreferredStore(place);
  }, [placeId, place, isRegistered, isLoading, changePreferredStore]);
  return null;
}
