/*
 * Makes a store the preferred one in one of two ways. Without an account it is written to the
 * device and counts as done immediately. With one, its branch id goes to the server, and tracking
 * and the caller's `onSuccess` wait until that has succeeded. StoreOfDevice uses the same function
 * to move the device's store.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';
import { useStore } from '@/app/store/useStore';
import { useUpdateCustomerPreference } from '@/features/privacy';
import { Analytics } from '@/identity/analytics/analytics';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { showChosenPlaceAtOnce } from './chosenPlace';
import { DKM_KEYS } from './queryKeys';
import { PREFERRED_STORE_CODES } from './usePreferredBranch';

type ChosenStore = {
  placeId: string;
  branchId: string;
  commercialName: string | null;
  previousPreferredStoreName?: string;
  /** The choice is kept: at the server, or on the device of a customer without an account. */
  onSuccess?: () => void;
};

/** Makes another store the preferred one of the main brand. It shows everywhere at once. */
export function useDKMChangePreferredStore() {
  const queryClient = useQueryClient();
  const isRegistered = useIsUserRegistered();
  const setStoreOfDevice = useStore((state) => state.setPreferredStore);
  const updateCustomerPreference = useUpdateCustomerPreference(DKM_KEYS.preferredStore);

  return useCallback(
    ({ onSuccess, ...store }: ChosenStore) => {
      const { placeId, branchId, commercialName } = store;
      if (!isRegistered) {
        setStoreOfDevice(placeId, commercialName);
        trackChange(store);
        onSuccess?.();
        return;
      }
      // Has to come before the change: the preference names only the branch, and the place should
      // be found under it by then.
      showChosenPlaceAtOnce(queryClient, placeId);
      updateCustomerPreference({
        code: PREFERRED_STORE_CODES.dkm,
        value: branchId,
        onSuccess() {
          // Not before success: after a refusal the device's store must still be there to try
          // again.
          setStoreOfDevice(null, null);
          trackChange(store);
          onSuccess?.();
        },
      });
    },
    [isRegistered, queryClient, setStoreOfDevice, updateCustomerPreference],
  );
}

const trackChange = ({ commercialName, previousPreferredStoreName }: ChosenStore) =>
  Analytics.trackEvent({
    event_name: 'interaction',
    interaction_name: 'click: change favourite shop',
    interaction_details1: `old shop: ${previousPreferredStoreName ?? '-'}`,
    interaction_details2: `new shop: ${commercialName}`,
  });
