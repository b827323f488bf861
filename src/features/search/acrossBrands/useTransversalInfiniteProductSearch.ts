/*
 * Runs the paged product search over the brands and reports it for tracking. The term and the
 * ensign codes become the query's variables, and useProductPages fetches with them. Its pages go
 * to the tracking hook and stay here; the rest of its result is what the caller gets.
 */
import {
  EnsignCountryCode,
  type SearchProductsQuery,
  type SearchProductsQueryVariables,
  SortOption,
} from '@/api/schema';
import { createQueryKey } from '@/app/cache/queryKeys';
import { DEFAULT_PAGE_SIZE } from '@/app/configuration/appConstants';
import { useIsRiloRunningAgainstDKM } from '@/app/configuration/useDebug';
import type { InfiniteData } from '@tanstack/react-query';
import { searchProductsDocument } from '../operations';
import { useProductPages } from '../results/useProductPages';
import { type SearchTracking, useTrackProductSearch } from '../results/useTrackProductSearch';

/**
 * The variables go into the key, so that the results of one term or set of ensigns aren't taken
 * for those of another.
 */
export const PRODUCT_SEARCH_KEYS = {
  searchProducts: (variables?: SearchProductsQueryVariables) =>
    createQueryKey<InfiniteData<SearchProductsQuery>>({
      name: 'searchProducts',
      languageAware: true,
      variables,
    }),
};

const { HarvelBelgium, TerraviBelgium, RiloBelgium } = EnsignCountryCode;

type Options = { searchTerm: string; tracking: SearchTracking };

/** What all brands sell, the best matches first. No store, so no prices. */
export function useTransversalInfiniteProductSearch({ searchTerm, tracking }: Options) {
  // When Rilo runs against DKM its own ensign is left out: two codes are sent instead of three.
  const isRiloPlayedByDkm = useIsRiloRunningAgainstDKM();
  const { pages, ...search } = useProductPages({
    document: searchProductsDocument,
    queryKey: PRODUCT_SEARCH_KEYS.searchProducts,
    variables: {
      ensignCountryCodes: [
        HarvelBelgium,
        TerraviBelgium,
        ...(isRiloPlayedByDkm ? [] : [RiloBelgium]),
      ],
      limit: DEFAULT_PAGE_SIZE,
      searchTerm,
      sortOption: SortOption.Relevance,
      includePreferenceFilter: false,
    } satisfies SearchProductsQueryVariables,
  });
  useTrackProductSearch({ searchTerm, total: search.total, pages, tracking });
  return search;
}
