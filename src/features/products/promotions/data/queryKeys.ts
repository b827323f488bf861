/*
 * Makes the cache keys for the promotion queries. Each entry has its own name, so answers of
 * different queries don't mix, and the language and variables complete the key. The type argument
 * says which data lies under a key; InfiniteData marks the queries that are loaded by page.
 */
import type { InfiniteData } from '@tanstack/react-query';
import type {
  GetAggregatedPromotionsAndProductsByIdsQuery,
  GetDkmAggregatedPromotionQuery,
  GetDkmAggregatedPromotionsAndProductsQuery,
  GetDkmAggregatedPromotionsFilterOptionsQuery,
  GetDkmAggregatedPromotionsFiltersQuery,
} from '@/api/schema';
import { createQueryKey } from '@/app/cache/queryKeys';

/**
 * Called twice: first with the name, then with the variables. Nothing in the arguments reveals
 * Data, so it is unknown unless given.
 */
const keyOf =
  <Data>(name: string) =>
  (variables?: object) =>
    createQueryKey<Data>({ name, languageAware: true, variables });

/** The main brand's promotions. Each store has its own: its place id is among the variables. */
export const DKM_PROMOS_KEYS = {
  actionsForYou: keyOf('dkmActionsForYou'),
  aggregatedPromotion:
    keyOf<InfiniteData<GetDkmAggregatedPromotionQuery>>('dkmAggregatedPromotion'),
  aggregatedPromotionsAndProducts: keyOf<InfiniteData<GetDkmAggregatedPromotionsAndProductsQuery>>(
    'dkmAggregatedPromotionsAndProducts',
  ),
  aggregatedPromotionsAndProductsByIds: keyOf<GetAggregatedPromotionsAndProductsByIdsQuery>(
    'dkmAggregatedPromotionsAndProductsByIds',
  ),
  aggregatedPromotionsFilterOptions: keyOf<GetDkmAggregatedPromotionsFilterOptionsQuery>(
    'dkmAggregatedPromotionsFilterOptions',
  ),
  aggregatedPromotionsFilters: keyOf<GetDkmAggregatedPromotionsFiltersQuery>(
    'dkmAggregatedPromotionsFilters',
  ),
};
