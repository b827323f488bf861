/*
 * Asks for the brands and categories of the preferred store's promotions without sending a filter,
 * so the choice being made doesn't shrink these lists. The loading and error state of the query is
 * returned next to them.
 */
import { whenKnown } from '@/app/cache/answer';
import { getAnswerState } from '@/app/cache/getAnswerState';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { EMPTY_ARRAY } from '@/app/helpers/lists';
import { useDKMPreferredStore } from '@/features/stores';
import { getDkmAggregatedPromotionsFilterOptionsDocument } from '../../operations';
import { DKM_PROMOS_KEYS } from './queryKeys';

/** Everything that the promotions of the customer's store can be filtered by. */
export function useDKMAggregatedPromotionsFilterOptions() {
  const { preferredStoreID } = useDKMPreferredStore();
  const query = useCreateQuery({
    document: getDkmAggregatedPromotionsFilterOptionsDocument,
    queryKey: DKM_PROMOS_KEYS.aggregatedPromotionsFilterOptions,
    variables: whenKnown(preferredStoreID, (placeId) => ({ placeId })),
  });
  // A gap at any level, such as no answer yet, ends in EMPTY_ARRAY, so callers can read both lists
  // without a check.
  const facets = query.data?.aggregatedPromotions?.facets;
  return {
    brands: facets?.brands ?? EMPTY_ARRAY,
    categories: facets?.categories ?? EMPTY_ARRAY,
    ...getAnswerState(query),
  };
}
