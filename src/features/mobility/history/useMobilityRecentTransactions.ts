import { isYes } from '@/app/cache/answer';
import { APIError } from '@/app/cache/APIError';
import { getAnswerState } from '@/app/cache/getAnswerState';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { useIsUserProfileComplete } from '@/features/profile';
import { useFrontEffect } from '@/navigation/focus/useScreenEvents';
import { getMobilityRecentTransactionsDocument } from '../operations';
import type { MobilityTransaction } from './mobilityTransaction';
import { MOBILITY_TRANSACTIONS_HISTORY_KEYS } from './queryKeys';

const NONE: MobilityTransaction[] = [];

/** The last few times that the customer has fuelled or charged. */
export function useMobilityRecentTransactions() {
  const isProfileComplete = useIsUserProfileComplete();
  const query = useCreateQuery({
    document: getMobilityRecentTransactionsDocument,
    queryKey: MOBILITY_TRANSACTIONS_HISTORY_KEYS.mobilityRecentTransactions,
    enabled: isProfileComplete,
    meta: { error: new APIError({}) },
  });
  // Customers also come back to them from a session that has just ended.
  useFrontEffect(isYes(isProfileComplete), () => void query.refetch({ cancelRefetch: false }));
  return {
    transactions: query.data?.mobilityRecentTransactions ?? NONE,
    ...getAnswerState(query),
  };
}
