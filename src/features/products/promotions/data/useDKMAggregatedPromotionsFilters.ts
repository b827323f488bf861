/*
 * Sends the filter being chosen together with the store and returns the facets and the number of
 * promotions that go with it. The filter is part of the variables, so a changed choice is a new
 * question; the former answer fills in until the new one arrives.
 */
import { keepPreviousData } from '@tanstack/react-query';
import type { AggregatedPromotionsFilter } from '@/api/schema';
import { whenKnown } from '@/app/cache/answer';
import { getAnswerState } from '@/app/cache/getAnswerState';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { EMPTY_ARRAY } from '@/app/helpers/lists';
import { useDKMPreferredStore } from '@/features/stores';
import { getDkmAggregatedPromotionsFiltersDocument } from '../../operations';
import { DKM_PROMOS_KEYS } from './queryKeys';

/** What a filter leaves, and what could still be chosen with it. */
export function useDKMAggregatedPromotionsFilters({
  filter,
}: {
  filter: AggregatedPromotionsFilter;
}) {
  const { preferredStoreID } = useDKMPreferredStore();
  const query = useCreateQuery({
    document: getDkmAggregatedPromotionsFiltersDocument,
    queryKey: DKM_PROMOS_KEYS.aggregatedPromotionsFilters,
    variables: whenKnown(preferredStoreID, (placeId) => ({ placeId, filter })),
    // Rows that vanish and come back at each press can't be read.
    placeholderData: keepPreviousData,
  });
  // The empty object lets this destructuring work before the first answer. Both lists are then
  // empty and the amount is 0, which by itself doesn't mean that nothing matches.
  const { facets, pageInfo } = query.data?.aggregatedPromotions ?? {};
  return {
    brands: facets?.brands ?? EMPTY_ARRAY,
    categories: facets?.categories ?? EMPTY_ARRAY,
    promotionsAmount: pageInfo?.total ?? 0,
    ...getAnswerState(query),
  };
}
