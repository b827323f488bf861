import { APIError } from '@/app/cache/APIError';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { MAX_GCTIME, TIME_ONE_DAY } from '@/app/configuration/appConstants';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { partnersDocument } from '../operations';
import type { Partner } from './partner';
import { PARTNERS_KEYS } from './queryKeys';

const NONE: readonly Partner[] = [];
const error = new APIError();

/** The web shops of others that open inside the app. Where there are none, those of another country may still be kept. */
export function usePartners() {
  const hasPartners = useFeatureFlag('integratedPartners');
  const { data, isLoading, refetch } = useCreateQuery({
    document: partnersDocument,
    queryKey: PARTNERS_KEYS.partners,
    enabled: hasPartners,
    staleTime: TIME_ONE_DAY,
    gcTime: MAX_GCTIME,
    // Nobody hears of a failure: the partner would just be missing.
    retry: 3,
    meta: { error },
  });
  return { isLoading, partners: (hasPartners && data?.partners) || NONE, refetch };
}
