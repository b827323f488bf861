/*
 * Reads the whole history through the query cache once the profile is complete, and hands out the
 * months beside the loading and error state taken from the same query.
 */
import { APIError } from '@/app/cache/APIError';
import { getAnswerState } from '@/app/cache/getAnswerState';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { useIsUserProfileComplete } from '@/features/profile';
import { getMobilityTransactionsHistoryDocument } from '../operations';
import type { MobilityMonth } from './mobilityTransaction';
import { MOBILITY_TRANSACTIONS_HISTORY_KEYS } from './queryKeys';

/**
 * One shared array, so that without data each render returns the same reference and nothing that
 * depends on it sees a change.
 */
const NONE: MobilityMonth[] = [];

/** Everything that the customer has fuelled and charged, by month. */
export function useMobilityTransactionsHistory() {
  // A stale time of 0 makes cached months count as outdated at once, so a new mount shows them and
  // fetches again.
  const query = useCreateQuery({
    document: getMobilityTransactionsHistoryDocument,
    queryKey: MOBILITY_TRANSACTIONS_HISTORY_KEYS.mobilityTransactionsHistory,
    enabled: useIsUserProfileComplete(),
    // A session may just have ended.
    staleTime: 0,
    meta: { error: new APIError({}) },
  });
  return {
    transactions: query.data?.mobilityTransactionsHistory ?? NONE,
    ...getAnswerState(query),
  };
}
