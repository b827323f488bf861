import type {
  GetMobilityRecentTransactionsQuery,
  GetMobilityTransactionsHistoryQuery,
} from '@/api/schema';
import { createQueryKey } from '@/app/cache/queryKeys';

export const MOBILITY_TRANSACTIONS_HISTORY_KEYS = {
  mobilityTransactionsHistory: createQueryKey<GetMobilityTransactionsHistoryQuery>({
    name: 'mobilityTransactionsHistory',
    // The server names the months, and what was charged.
    languageAware: true,
  }),
  mobilityRecentTransactions: createQueryKey<GetMobilityRecentTransactionsQuery>({
    name: 'mobilityRecentTransactions',
    languageAware: true,
  }),
};
