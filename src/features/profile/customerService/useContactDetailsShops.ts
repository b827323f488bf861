/*
 * Fetches the contact details of the shops in one query and hands them out per brand, with the
 * loading state and a way to fetch again. A brand that is null or hasn't arrived comes out as
 * undefined, so callers meet one kind of absence.
 */
import { APIError } from '@/app/cache/APIError';
import { getAnswerState } from '@/app/cache/getAnswerState';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { hasStatus } from '@/app/server/clientError';
import { CONTACT_DETAILS_SHOPS_AEM_KEYS } from '../data/queryKeys';
import { getAllContactDetailsShopsDocument } from '../operations';

/**
 * Made once outside the hook, so each render passes the same object.
 */
const error = new APIError({
  withUserFeedback: true,
  // Marks failures with status 400 as ones to ignore.
  shouldIgnoreError: (failure) => hasStatus(failure, 400),
});

/** How to reach the customer services, as editors have written it. */
export function useContactDetailsShops() {
  const query = useCreateQuery({
    document: getAllContactDetailsShopsDocument,
    queryKey: CONTACT_DETAILS_SHOPS_AEM_KEYS.contactDetailsShops,
    meta: { error },
  });
  const { isLoading, isError, refetch } = getAnswerState(query);
  const shops = query.data?.contactDetailsShops;
  return {
    isLoading,
    isLoadingError: isError,
    refetch,
    contactDetailsYelto: shops?.yelto ?? undefined,
    contactDetailsPekto: shops?.pekto ?? undefined,
    contactDetailsDkm: shops?.dkm ?? undefined,
    contactDetailsQzt: shops?.qzt ?? undefined,
  };
}
