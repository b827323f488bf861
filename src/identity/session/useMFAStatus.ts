/*
 * Joins three sources into one answer: the claim in the access token, a server query and a flag
 * set on this device. The query runs only for a registered customer whose token lacks the claim.
 */
import { useCallback, useState } from 'react';
import { type Answer, mapAnswer, toAnswer } from '@/app/cache/answer';
import { APIError } from '@/app/cache/APIError';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { getMFAStatusDocument } from '../operations';
import { useIsMfaTokenEnabled, useIsUserRegistered } from './authAccessors';
import { ID_MANAGEMENT_IDENTITY_KEYS } from './queryKeys';

/** Whether the account has a second factor: a token from before its set-up doesn't know yet. */
export function useMFAStatus() {
  const isRegistered = useIsUserRegistered();
  const isMfaTokenEnabled = useIsMfaTokenEnabled();
  const [isJustSetUp, setIsJustSetUp] = useState(false);
  const query = useCreateQuery({
    document: getMFAStatusDocument,
    queryKey: ID_MANAGEMENT_IDENTITY_KEYS.mfaStatus(),
    enabled: isRegistered && !isMfaTokenEnabled,
    staleTime: 0,
    meta: { error: new APIError({ withUserFeedback: false }) },
  });
  // Claim or flag settles it at once, whatever the query says or whether it failed. Otherwise the
  // query's answer counts, and an empty `mfaStatus` in its data becomes false.
  const mfaStatus: Answer<boolean> =
    isMfaTokenEnabled || isJustSetUp
      ? { is: 'some', value: true }
      : mapAnswer(toAnswer(query), (data) => Boolean(data.mfaStatus));
  return {
    mfaStatus,
    isLoading: query.isLoading,
    set2FactorAuthCompleted: useCallback(() => setIsJustSetUp(true), []),
  };
}
