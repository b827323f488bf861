import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { DKM_KEYS } from './queryKeys';
import { PREFERRED_STORE_CODES, usePreferredBranch } from './usePreferredBranch';

/** Only customers with an account have their main-brand store at the server. */
export const useDKMPreferredStorePreference = () =>
  usePreferredBranch({
    queryKey: DKM_KEYS.preferredStore,
    code: PREFERRED_STORE_CODES.dkm,
    enabled: useIsUserRegistered(),
  });
