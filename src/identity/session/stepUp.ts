import { useCallback } from 'react';
import { APIError } from '@/app/cache/APIError';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { getStepUptokenHintDocument } from '../operations';
import { useAuthActions } from './authAccessors';
import { ID_MANAGEMENT_STEP_UP_TOKEN_HINT_KEYS } from './queryKeys';

/** By the hint the identity provider knows whom to ask for the second factor. */
export function useGetStepUpTokenHint() {
  const { refetch, data, isLoading } = useCreateQuery({
    document: getStepUptokenHintDocument,
    queryKey: ID_MANAGEMENT_STEP_UP_TOKEN_HINT_KEYS.stepUpTokenHint(),
    meta: { error: new APIError({ withUserFeedback: false }), isSecret: true },
    // Without a connection it fails at once: somebody waits for it.
    networkMode: 'always',
  });
  return { refetch, tokenHint: data?.tokenHint, isLoading };
}

/**
 * Asks for the second factor; the sign-in state tells when it has been given. It ends once the page for it opens, or the
 * customer has left.
 */
export function useInitiateStepUpAuth() {
  const { refetch } = useGetStepUpTokenHint();
  const { stepUpAuth } = useAuthActions();
  const showOutcome = useShowOutcome();
  return useCallback(async (): Promise<void> => {
    // After a failure it is the last one that came.
    const hint = (await refetch()).data?.tokenHint;
    showOutcome(() => void stepUpAuth(hint ? { id_token_hint: hint } : undefined));
  }, [refetch, stepUpAuth, showOutcome]);
}
