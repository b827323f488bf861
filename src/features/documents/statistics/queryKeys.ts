import type {
  GetPurchaseStatisticsActivationStatusQuery,
  GetPurchaseStatisticsQuery,
} from '@/api/schema';
import { createQueryKey } from '@/app/cache/queryKeys';

export const PURCHASE_STATISTICS_KEYS = {
  purchaseStatistics: createQueryKey<GetPurchaseStatisticsQuery>({
    name: 'purchaseStatistics',
    languageAware: true,
  }),
  purchaseStatisticsActivationStatus: createQueryKey<GetPurchaseStatisticsActivationStatusQuery>({
    name: 'purchaseStatisticsActivationStatus',
    languageAware: true,
  }),
};
