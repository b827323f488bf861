import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { CONSENTS_KEYS } from '@/identity/consent/queryKeys';
import { getWhitelistedExternalHostsDocument } from '../operations';

/** The sites that information pages may lead to without leaving the app. */
export function useWhitelistedExternalHosts() {
  const { data, isLoading, isError, refetch } = useCreateQuery({
    document: getWhitelistedExternalHostsDocument,
    queryKey: CONSENTS_KEYS.whitelistedExternalHosts,
  });
  return {
    whitelistedExternalHosts: data?.whitelistedExternalHosts ?? undefined,
    isLoading,
    isError,
    refetch,
  };
}
