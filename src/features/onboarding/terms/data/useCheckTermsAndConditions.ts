import { useState } from 'react';
import { APIError } from '@/app/cache/APIError';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { TIME_ONE_DAY } from '@/app/configuration/appConstants';
import { useClearUserErrors, useSetUserError } from '@/app/store/useUserError';
import { Analytics } from '@/identity/analytics/analytics';
import { checkTermsAndConditionsDocument } from '../../operations';
import { GDPR_KEYS } from './queryKeys';
import { useAcceptTermsAndConditions } from './useAcceptTermsAndConditions';
import type { TermsAndConditionsNode } from './useAcceptedTermsAndConditions';
import { useAreTermsAvailable } from './useAreTermsAvailable';

type Acceptance = { errorMsg: string; hasAcceptedTermsAndConditionsBefore: boolean };

const error = new APIError();
const NOTHING: TermsAndConditionsNode[] = [];

/** The documents that the customer still has to agree to, and the way to agree to them all. */
export function useCheckTermsAndConditions() {
  const [isUpdating, setIsUpdating] = useState(false);
  const acceptTermsAndConditions = useAcceptTermsAndConditions();
  const setUserError = useSetUserError();
  const clearErrors = useClearUserErrors();
  const { data, isFetchedAfterMount } = useCreateQuery({
    document: checkTermsAndConditionsDocument,
    queryKey: GDPR_KEYS.checkTermsAndConditions,
    enabled: useAreTermsAvailable(),
    // What is due may have been agreed to in another tab or on another device: asked again with each return.
    staleTime: ({ state }) =>
      state.data?.checkTermsAndConditions?.nodes.length ? 0 : TIME_ONE_DAY,
    meta: { error },
  });
  const termsAndConditionsToUpdate =
    (isFetchedAfterMount && data?.checkTermsAndConditions?.nodes) || NOTHING;

  /** Those that couldn't be recorded stay on the list. */
  const acceptTCs = async ({
    errorMsg,
    hasAcceptedTermsAndConditionsBefore,
  }: Acceptance): Promise<void> => {
    setIsUpdating(true);
    // The news of an earlier try would stand there after this one has worked.
    clearErrors();
    const results = await Promise.allSettled(
      termsAndConditionsToUpdate.map(({ tcCode, versionNumber }) =>
        acceptTermsAndConditions({ tcCode, versionNumber }),
      ),
    );
    const failure = results.find((result) => result.status === 'rejected');
    if (failure) {
      setUserError({
        error: failure.reason,
        message: errorMsg,
        tracking: { topic: 'failed to accept terms and conditions' },
      });
    } else {
      Analytics.trackEvent({
        event_name: 'interaction',
        interaction_name: 'click: accept conditions',
        interaction_details1: hasAcceptedTermsAndConditionsBefore
          ? 'renew notification'
          : 'registration form',
      });
    }
    setIsUpdating(false);
  };
  return { termsAndConditionsToUpdate, acceptTCs, isUpdating };
}
