/*
 * Reads the account's mobility status into the cache under the key that the activation also
 * updates, so a successful activation shows here. Profile, email and feature flags together decide
 * whether the query is enabled.
 */
import { allOf } from '@/app/cache/answer';
import { APIError } from '@/app/cache/APIError';
import { getAnswerState } from '@/app/cache/getAnswerState';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { isMobilityEnabled } from '@/app/configuration/combinedFlags';
import { useIsEmailConfirmed, useIsUserProfileComplete } from '@/features/profile';
import { mobilityStatusDocument } from '../operations';
import { MOBILITY_FUNCTION_KEYS } from './queryKeys';

/**
 * Made once for the module, so each render hands the query the same object.
 */
const error = new APIError({
  withUserFeedback: true,
  tracking: { topic: 'something went wrong while fetching the mobility status' },
});

/** Whether the account may fuel and charge, whatever this device may. */
export function useMobilityStatus() {
  const isProfileComplete = useIsUserProfileComplete();
  const isEmailConfirmed = useIsEmailConfirmed();
  const query = useCreateQuery({
    document: mobilityStatusDocument,
    queryKey: MOBILITY_FUNCTION_KEYS.mobilityStatus,
    enabled: allOf(isMobilityEnabled().hasSomeMobilityEnabled, isProfileComplete, isEmailConfirmed),
    meta: { error },
  });
  const { isLoading, isError } = getAnswerState(query);
  // The status is undefined until an answer is there, which isn't the same as inactive. Callers
  // tell the two apart by `isLoading` and `isError`.
  return { mobilityStatus: query.data?.mobilityStatus, isLoading, isError };
}
