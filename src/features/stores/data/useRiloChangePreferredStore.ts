import { useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';
import { useIsRiloRunningAgainstDKM } from '@/app/configuration/useDebug';
import { useUpdateCustomerPreference } from '@/features/privacy';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { showChosenPlaceAtOnce } from './chosenPlace';
import { DKM_KEYS, RILO_KEYS } from './queryKeys';
import { PREFERRED_STORE_CODES } from './usePreferredBranch';

type ChosenStore = {
  placeId: string;
  branchId: string;
  /** The server keeps the choice. */
  onSuccess?: () => void;
};

/** Makes another store the preferred one of the second brand, which only an account remembers. */
export function useRiloChangePreferredStore() {
  const queryClient = useQueryClient();
  const isRegistered = useIsUserRegistered();
  const isAgainstDKM = useIsRiloRunningAgainstDKM();
  const updateCustomerPreference = useUpdateCustomerPreference(
    isAgainstDKM ? DKM_KEYS.preferredStore : RILO_KEYS.preferredStore,
  );
  return useCallback(
    ({ placeId, branchId, onSuccess }: ChosenStore) => {
      if (!isRegistered) return;
      showChosenPlaceAtOnce(queryClient, placeId);
      updateCustomerPreference({
        code: PREFERRED_STORE_CODES[isAgainstDKM ? 'dkm' : 'rilo'],
        value: branchId,
        onSuccess,
      });
    },
    [isAgainstDKM, isRegistered, queryClient, updateCustomerPreference],
  );
}
