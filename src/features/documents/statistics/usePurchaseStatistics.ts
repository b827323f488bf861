import { startOfMonth } from 'date-fns/startOfMonth';
import { subMonths } from 'date-fns/subMonths';
import { useMemo } from 'react';
import type { GetPurchaseStatisticsQuery } from '@/api/schema';
import type { QueryMeta } from '@/app/cache/queryMeta';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { getPurchaseStatisticsDocument } from '../operations';
import { PURCHASE_STATISTICS_KEYS } from './queryKeys';

export type PurchaseStatistics = NonNullable<GetPurchaseStatisticsQuery['purchaseStatistics']>;

/** What was spent, by month and category: first the month in which the server was asked, then those before. */
export function usePurchaseStatistics(options: { meta?: QueryMeta } = {}) {
  const { data, dataUpdatedAt, isError, refetch } = useCreateQuery({
    document: getPurchaseStatisticsDocument,
    queryKey: PURCHASE_STATISTICS_KEYS.purchaseStatistics,
    ...options,
  });
  // An answer of New Year's Eve begins with December on the next morning too.
  const getMonth = useMemo(() => {
    const first = startOfMonth(dataUpdatedAt);
    return (monthIndex: number) => subMonths(first, monthIndex);
  }, [dataUpdatedAt]);
  return {
    purchaseStatistics: data?.purchaseStatistics ?? undefined,
    getMonth,
    isKnown: data !== undefined,
    isError,
    refetch,
  };
}

export type GetMonth = ReturnType<typeof usePurchaseStatistics>['getMonth'];
