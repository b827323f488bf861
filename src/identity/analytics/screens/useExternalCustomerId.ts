/*
 * Asks for the customer's identifier in external analytics, with a query whose answer stays fresh
 * for a day.
 */
import type { GetExternalAnalyticsQuery } from '@/api/schema';
import { APIError } from '@/app/cache/APIError';
import { createQueryKey } from '@/app/cache/queryKeys';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { TIME_ONE_DAY } from '@/app/configuration/appConstants';
import { isValidString } from '@/app/text/isString';
import { getExternalAnalyticsDocument } from '../../operations';
import { useIsUserProfileComplete } from '../../session/customerHooks';

const SILENT = { error: new APIError({ withUserFeedback: false }) };

/** The number by which the group's other measurements know the customer. */
export function useExternalCustomerId() {
  const isProfileComplete = useIsUserProfileComplete();
  // In React Query, enabled holds back only the automatic request; a call to refetch goes out even
  // while the profile is incomplete.
  const { data, refetch } = useCreateQuery({
    document: getExternalAnalyticsDocument,
    queryKey: createQueryKey({ name: 'getExternalAnalytics' }),
    enabled: isProfileComplete,
    staleTime: TIME_ONE_DAY,
    gcTime: TIME_ONE_DAY,
    meta: SILENT,
  });
  return { externalCustomerId: readCustomerId(data), refetch };
}

/**
 * useNavigationTracking reads the answer of its own refetch with this too, so on both ways a
 * missing or invalid identifier becomes null.
 */
export function readCustomerId(answer: GetExternalAnalyticsQuery | undefined): string | null {
  const id = answer?.externalAnalyticsData?.customerIdentifier;
  return isValidString(id) ? id : null;
}
