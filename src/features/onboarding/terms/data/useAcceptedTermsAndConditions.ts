/*
 * Fetches what the customer has accepted and copies one fact from the answer into the store: that
 * there was something. For callers with useCacheOnly, that stored flag in turn switches the query
 * off.
 */
import { useEffect } from 'react';
import type { GetAcceptedTermsAndConditionsQuery } from '@/api/schema';
import { allOf, toAnswer } from '@/app/cache/answer';
import { APIError } from '@/app/cache/APIError';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { getAcceptedTermsAndConditionsDocument } from '../../operations';
import { useHasAcceptedTermsAndConditionsBefore } from '../useHasAcceptedTermsAndConditionsBefore';
import { GDPR_KEYS } from './queryKeys';
import { useAreTermsAvailable } from './useAreTermsAvailable';

export type TermsAndConditionsNode = NonNullable<
  GetAcceptedTermsAndConditionsQuery['acceptedTermsAndConditions']
>['nodes'][number];

const error = new APIError();

/** With `useCacheOnly` the server is asked only on installations where nothing was accepted yet. */
export function useAcceptedTermsAndConditions({ useCacheOnly = false } = {}) {
  const before = useHasAcceptedTermsAndConditionsBefore();
  const { setHasAcceptedTermsAndConditionsBefore: remember } = before;
  const isAvailable = useAreTermsAvailable();
  // With useCacheOnly and the stored flag both true, the second condition is false and the query
  // is disabled. Without useCacheOnly the flag has no say.
  const query = useCreateQuery({
    document: getAcceptedTermsAndConditionsDocument,
    queryKey: GDPR_KEYS.acceptedTermsAndConditions,
    enabled: allOf(isAvailable, !(useCacheOnly && before.hasAcceptedTermsAndConditionsBefore)),
    meta: { error },
  });
  // No data yet, a null field and an empty list all end up as an empty array, so the flag below is
  // also false while loading or after a failure.
  const acceptedTermsAndConditions = query.data?.acceptedTermsAndConditions?.nodes ?? [];
  const hasAcceptedTermsAndConditionsBefore = acceptedTermsAndConditions.length > 0;
  // Works in one direction: a filled list sets the stored flag, an empty one leaves it alone.
  useEffect(() => {
    if (hasAcceptedTermsAndConditionsBefore) remember();
  }, [hasAcceptedTermsAndConditionsBefore, remember]);
  return {
    answer: toAnswer(query),
    isLoading: query.isLoading,
    isError: query.isError,
    refetch: query.refetch,
    acceptedTermsAndConditions,
    hasAcceptedTermsAndConditionsBefore,
  };
}
