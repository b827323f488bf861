import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { getPurchaseStatisticsActivationStatusDocument } from '../operations';
import { PURCHASE_STATISTICS_KEYS } from './queryKeys';

/** Whether the customer has allowed that purchases are looked at. */
export function usePurchaseStatisticsActivationStatus() {
  const { data, isError, refetch } = useCreateQuery({
    document: getPurchaseStatisticsActivationStatusDocument,
    queryKey: PURCHASE_STATISTICS_KEYS.purchaseStatisticsActivationStatus,
  });
  return {
    isActive: data?.purchaseStatisticsActivationStatus ?? false,
    isKnown: data !== undefined,
    isError: isError && !data,
    refetch,
  };
}
