import { APIError } from '@/app/cache/APIError';
import { getAnswerState } from '@/app/cache/getAnswerState';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { useIsUserProfileComplete } from '@/features/profile';
import { getMobilityRecentTransactionsDocument } from '../operations';
import type { MobilityTransaction } from './mobilityTransaction';
import { MOBILITY_TRANSACTIONS_HISTORY_KEYS } from './queryKeys';

const NONE: MobilityTransaction[] = [];

/** The last few times that the customer has fuelled or charged. */
export function useMobilityRecentTransactions() {
  const query = useCreateQuery({
    document: getMobilityRecentTransactionsDocument,
    queryKey: MOBILITY_TRANSACTIONS_HISTORY_KEYS.mobilityRecentTransactions,
    enabled: useIsUserProfileComplete(),
    // A session may just have ended.
    staleTime: 0,
    meta: { error: new APIError({}) },
  });
  return {
    transactions: query.data?.mobilityRecentTransactions ?? NONE,
    ...getAnswerState(query),
  };
}
