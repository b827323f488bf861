import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { MAX_GCTIME, TIME_ONE_DAY } from '@/app/configuration/appConstants';
import { customerPreferencesDocument } from '@/features/privacy';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { DKM_KEYS } from './queryKeys';

/** The store that a customer with an account has chosen, as the server knows it. */
export function useDKMPreferredStorePreference() {
  const { data, isLoading, isError, isFetching, refetch } = useCreateQuery({
    document: customerPreferencesDocument,
    queryKey: DKM_KEYS.preferredStore,
    enabled: useIsUserRegistered(),
    staleTime: TIME_ONE_DAY,
    gcTime: MAX_GCTIME,
  });
  const preference = data?.customerPreferences?.find(({ code }) => code === 'PREF_PREFSTORE_REDUZ');
  return { preferredStoreBranchID: preference?.value, isLoading, isError, isFetching, refetch };
}
