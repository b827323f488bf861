import { useIsLoggedIn } from '@/identity/session/authAccessors';
import { RILO_KEYS } from './queryKeys';
import { PREFERRED_STORE_CODES, usePreferredBranch } from './usePreferredBranch';

export const useRiloPreferredStorePreference = () =>
  usePreferredBranch({
    queryKey: RILO_KEYS.preferredStore,
    code: PREFERRED_STORE_CODES.rilo,
    enabled: useIsLoggedIn(),
  });
