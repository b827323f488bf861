import { useCallback } from 'react';
import { APIError } from '@/app/cache/APIError';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { endWithin } from '@/app/helpers/endWithin';
import { getStepUptokenHintDocument } from '../operations';
import { useAuthActions } from './authAccessors';
import { ID_MANAGEMENT_STEP_UP_TOKEN_HINT_KEYS } from './queryKeys';

/** By the hint the identity provider knows whom to ask for the second factor. */
export function useGetStepUpTokenHint() {
  const { refetch, data, isLoading } = useCreateQuery({
    document: getStepUptokenHintDocument,
    queryKey: ID_MANAGEMENT_STEP_UP_TOKEN_HINT_KEYS.stepUpTokenHint(),
    meta: { error: new APIError({ withUserFeedback: false }), isSecret: true },
  });
  return { refetch, tokenHint: data?.tokenHint, isLoading };
}

/** Browsers let a window open only soon after the press, and without a connection no hint comes at all. */
const LONGEST_WAIT = 3000;

/** Asks for the second factor; the sign-in state tells when it has been given. */
export function useInitiateStepUpAuth() {
  const { refetch, tokenHint } = useGetStepUpTokenHint();
  const { stepUpAuth } = useAuthActions();
  return useCallback(async (): Promise<void> => {
    const renewal = await endWithin(LONGEST_WAIT, refetch());
    const hint = renewal ? renewal.data?.tokenHint : tokenHint;
    void stepUpAuth(hint ? { id_token_hint: hint } : undefined);
  }, [refetch, stepUpAuth, tokenHint]);
}
