import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { MAX_GCTIME } from '@/app/configuration/appConstants';
import { getAemOnboardingScreensDocument } from '../../operations';
import { AEM_ONBOARDING_KEYS } from './queryKeys';

/** The slides with which the supermarkets greet a customer. Without them there is simply no greeting. */
export function useOnboardingScreens({ enabled = true } = {}) {
  const { data, isLoading, errorUpdateCount, isRefetching, refetch } = useCreateQuery({
    document: getAemOnboardingScreensDocument,
    queryKey: AEM_ONBOARDING_KEYS.aemOnboardingScreens,
    enabled,
    gcTime: MAX_GCTIME,
    retryOnMount: false,
  });
  return {
    onboardingScreens: data?.onboardingScreens,
    // An open shop asks again for what has failed. It would close for that, open, and ask again without end.
    isLoading: isLoading && errorUpdateCount === 0,
    isRefetching,
    refetch,
  };
}
