import { keepPreviousData } from '@tanstack/react-query';
import type { AggregatedPromotionsFilter } from '@/api/schema';
import { getAnswerState } from '@/app/cache/getAnswerState';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { EMPTY_ARRAY } from '@/app/helpers/lists';
import { getDkmAggregatedPromotionsFiltersDocument } from '../../operations';
import { DKM_PROMOS_KEYS } from './queryKeys';
import { usePromotionStore } from './usePromotionStore';

/** What a filter leaves, and what could still be chosen with it. */
export function useDKMAggregatedPromotionsFilters({
  filter,
}: {
  filter: AggregatedPromotionsFilter;
}) {
  const { placeId } = usePromotionStore();
  const query = useCreateQuery({
    document: getDkmAggregatedPromotionsFiltersDocument,
    queryKey: DKM_PROMOS_KEYS.aggregatedPromotionsFilters,
    variables: { placeId, filter },
    // Rows that vanish and come back at each press can't be read.
    placeholderData: keepPreviousData,
  });
  const { facets, pageInfo } = query.data?.aggregatedPromotions ?? {};
  return {
    brands: facets?.brands ?? EMPTY_ARRAY,
    categories: facets?.categories ?? EMPTY_ARRAY,
    promotionsAmount: pageInfo?.total ?? 0,
    ...getAnswerState(query),
  };
}
