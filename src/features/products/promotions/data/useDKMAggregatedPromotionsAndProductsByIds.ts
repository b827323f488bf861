import type { GetAggregatedPromotionsAndProductsByIdsQueryVariables } from '@/api/schema';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { getAggregatedPromotionsAndProductsByIdsDocument } from '../../operations';
import { DKM_PROMOS_KEYS } from './queryKeys';

type Wanted = GetAggregatedPromotionsAndProductsByIdsQueryVariables & { enabled?: boolean };

/** Promotions and products in the order of their ids. */
export function useDKMAggregatedPromotionsAndProductsByIds({
  enabled = true,
  ...variables
}: Wanted) {
  const { data, isLoading, isError, refetch } = useCreateQuery({
    document: getAggregatedPromotionsAndProductsByIdsDocument,
    queryKey: DKM_PROMOS_KEYS.aggregatedPromotionsAndProductsByIds,
    variables,
    enabled,
  });
  return { data: data?.aggregatedPromotionsAndProductsByIdsV2, isLoading, isError, refetch };
}
