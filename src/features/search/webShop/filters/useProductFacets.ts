/*
 * Finds out which filters are on offer and how many products would remain while the customer is
 * still choosing. The basket's catalogue and the pending filters make up the variables that both
 * queries share; each exported hook adds its own part, a search term or a category. Both then pass
 * through one function that writes total, loading state and retry function to the filter store and
 * returns the facets for the screen to list.
 */
import { keepPreviousData, type UseQueryResult } from '@tanstack/react-query';
import { useEffect } from 'react';
import type {
  PektoBoostedProductSearchBySearchTermQuery,
  PektoProductsByCategoryIdQuery,
} from '@/api/schema';
import { mapAnswer } from '@/app/cache/answer';
import { getAnswerState } from '@/app/cache/getAnswerState';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { DEFAULT_PAGE_SIZE } from '@/app/configuration/appConstants';
import { isNotNullish } from '@/app/helpers/values';
import {
  PEKTO_ASSORTMENT_KEYS,
  PEKTO_PRODUCT_SEARCH_KEYS,
  useBasketCatalogue,
} from '@/features/ecommerce/basket';
import {
  pektoProductsByCategoryIdDocument,
  transformFilters,
  usePektoProductFilterActions,
  usePektoProductFilters,
  usePektoProductPromoTypeFilter,
} from '@/features/ecommerce/storefront';
import { pektoBoostedProductSearchBySearchTermDocument } from '../../operations';

type Answer = NonNullable<PektoProductsByCategoryIdQuery['pektoProductsByCategoryId']>;
/**
 * The list and its entries can both be null in the schema; this is one entry with both cases taken
 * away.
 */
export type ProductFacet = NonNullable<NonNullable<Answer['availableFilters']>[number]>;

/** Which products would be left with what is being chosen. */
function usePendingVariables() {
  // These are the filters being chosen, not the active ones, so a change of choice makes new
  // variables and with them a new count. Without a promotion type the list for it is empty.
  const promoType = usePektoProductPromoTypeFilter();
  const filters = usePektoProductFilters();
  return mapAnswer(useBasketCatalogue(), (catalogue) => ({
    ...catalogue,
    size: DEFAULT_PAGE_SIZE,
    filterBy: transformFilters(filters),
    filterByPromoType: promoType ? [promoType] : [],
  }));
}

/**
 * Kept outside the hooks so that the selector stays the same function; TanStack Query runs an
 * inline one again at each render.
 */
const selectFoundBySearch = (data: PektoBoostedProductSearchBySearchTermQuery) =>
  data.pektoBoostedProductSearchBySearchTerm;
const selectFoundInCategory = (data: PektoProductsByCategoryIdQuery) =>
  data.pektoProductsByCategoryId;

/**
 * Each choice asks a new question. keepPreviousData leaves the last facets and total standing
 * until its answer is there, where the list would otherwise go empty between two presses.
 */
export function usePektoSearchFilters({ searchTerm }: { searchTerm: string }) {
  return useFacets(
    useCreateQuery({
      document: pektoBoostedProductSearchBySearchTermDocument,
      queryKey: PEKTO_PRODUCT_SEARCH_KEYS.pektoBoostedProductSearchBySearchTerm,
      // What the customer likes changes the order of the products, not their number.
      variables: mapAnswer(usePendingVariables(), (pending) => ({
        ...pending,
        searchTerm,
        favoritesId: [],
        top250Id: [],
      })),
      select: selectFoundBySearch,
      placeholderData: keepPreviousData,
    }),
  );
}

type Category = { categoryId: string; isIntermediateCategory: boolean };

/**
 * Both fields of the category go into the query as variables, so the parameter must hold nothing
 * that the query does not know.
 */
export function usePektoAssortmentFilters(category: Category) {
  return useFacets(
    useCreateQuery({
      document: pektoProductsByCategoryIdDocument,
      queryKey: PEKTO_ASSORTMENT_KEYS.pektoAssortmentFilters,
      variables: mapAnswer(usePendingVariables(), (pending) => ({ ...pending, ...category })),
      select: selectFoundInCategory,
      placeholderData: keepPreviousData,
    }),
  );
}

/**
 * Just the part that the two answers have in common, so that one function can take either query.
 */
type Found = Pick<Answer, 'availableFilters'> & { pageInfo?: { total?: number | null } | null };

/** The button below all filter screens shows how many products there would be. */
function useFacets(query: UseQueryResult<Found | null | undefined>) {
  const { data } = query;
  const { isLoading, isError, refetch } = getAnswerState(query);
  const { setIsLoading, setOnRetry, setTotal } = usePektoProductFilterActions();
  const promoType = usePektoProductPromoTypeFilter();
  // No answer and an answer without a total both count as 0, for which the button shows its text
  // for no results.
  const total = data?.pageInfo?.total ?? 0;
  // The store is written in effects because the button reads it: setting it during render would
  // update another component while this one is still rendering.
  useEffect(() => setTotal(total), [setTotal, total]);
  useEffect(() => setIsLoading(isLoading), [isLoading, setIsLoading]);
  // Set only after a failure. Once the query is no longer in error, undefined takes the old
  // function away again.
  useEffect(() => setOnRetry(isError ? refetch : undefined), [isError, refetch, setOnRetry]);
  const facets = (data?.availableFilters ?? []).filter(isNotNullish);
  return {
    isLoading,
    isError,
    // Among promotions nobody needs to look for promotions.
    facets: promoType ? facets.filter(({ value }) => value !== 'y_offers') : facets,
  };
}
