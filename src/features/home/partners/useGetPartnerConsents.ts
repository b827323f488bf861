/*
 * Fetches the partner consents for registered users and hands them on as a list that is never
 * undefined. While there is no data, be it loading, failed or disabled, callers get an empty list,
 * so that alone doesn't mean consent was refused.
 */
import { APIError } from '@/app/cache/APIError';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { getPartnerConsentsDocument } from '../operations';
import type { PartnerConsent } from './partner';
import { ID_MANAGEMENT_PARTNER_CONSENTS_KEYS } from './queryKeys';

/**
 * One shared array, so the fallback keeps its identity between renders and doesn't set off effects
 * that depend on it.
 */
const NONE: readonly PartnerConsent[] = [];

type Options = { errorMessage?: string; withUserFeedback?: boolean };

/** Which partners may learn who the customer is. */
export function useGetPartnerConsents({ errorMessage, withUserFeedback = false }: Options = {}) {
  const { data, isLoading, isLoadingError, refetch } = useCreateQuery({
    document: getPartnerConsentsDocument,
    queryKey: ID_MANAGEMENT_PARTNER_CONSENTS_KEYS.getPartnerConsents,
    enabled: useIsUserRegistered(),
    meta: {
      error: new APIError({
        message: errorMessage,
        tracking: { topic: 'something went wrong while fetching partner consents' },
        withUserFeedback,
      }),
    },
  });
  return {
    isLoading,
    isLoadingError,
    partnerConsents: data?.getPartnerConsents ?? NONE,
    refetch,
  };
}
