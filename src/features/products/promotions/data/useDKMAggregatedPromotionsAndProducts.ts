/*
 * Asks page by page for the promotions and products of the preferred store and hands them on as
 * one flat list. The store's id becomes part of the variables, the paging callback decides from
 * the last page whether there is another, and joinPages turns the loaded pages into items and a
 * total. Callers get an empty list and a total of 0 until there is data.
 */
import type { InfiniteData } from '@tanstack/react-query';
import type {
  AggregatedPromotionsFilter,
  AggregatedPromotionsSort,
  GetDkmAggregatedPromotionsAndProductsQuery,
} from '@/api/schema';
import { AggregatedPromotionsSortOption, EnsignCountryCode, SortOrder } from '@/api/schema/enums';
import { APIError } from '@/app/cache/APIError';
import { mapAnswer } from '@/app/cache/answer';
import { getNextPageParam } from '@/app/cache/getNextPageParam';
import { useCreateInfiniteQuery } from '@/app/cache/useCreateInfiniteQuery';
import { EMPTY_ARRAY, isNonEmptyArray } from '@/app/helpers/lists';
import { isNotNullish } from '@/app/helpers/values';
import { useDKMPreferredStore } from '@/features/stores';
import { getDkmAggregatedPromotionsAndProductsDocument } from '../../operations';
import { DKM_PROMOS_KEYS } from './queryKeys';

type Pages = InfiniteData<GetDkmAggregatedPromotionsAndProductsQuery>;

/**
 * Goes into the paging arithmetic below; the variables carry no page size, so it has to agree with
 * the number of nodes the service puts on a page.
 */
const DEFAULT_PAGE_SIZE = 25;
const BY_NAME = {
  direction: SortOrder.Asc,
  option: AggregatedPromotionsSortOption.Alphabetically,
} as const;

type Wanted = { filter?: AggregatedPromotionsFilter; sortOption?: AggregatedPromotionsSort };

/** All promotions of the customer's store, and between them the products that have one of their own. */
export function useDKMAggregatedPromotionsAndProducts({
  filter,
  sortOption = BY_NAME,
}: Wanted = {}) {
  const { preferredStoreID } = useDKMPreferredStore();
  const query = useCreateInfiniteQuery({
    document: getDkmAggregatedPromotionsAndProductsDocument,
    queryKey: DKM_PROMOS_KEYS.aggregatedPromotionsAndProducts,
    variables: mapAnswer(preferredStoreID, (placeId) => ({
      ensignCountryCode: EnsignCountryCode.HarvelBelgium,
      placeId,
      filter,
      sort: sortOption,
    })),
    initialPageParam: undefined,
    // An undefined result ends the paging, so a page without nodes stops it whatever its total
    // says.
    getNextPageParam: ({ aggregatedPromotionsAndProducts: page }) =>
      isNonEmptyArray(page?.nodes)
        ? getNextPageParam(page.pageInfo?.total, DEFAULT_PAGE_SIZE, page.pageInfo?.page)
        : undefined,
    select: joinPages,
    meta: { error },
  });
  return {
    items: query.data?.items ?? EMPTY_ARRAY,
    total: query.data?.total ?? 0,
    isLoading: query.isLoading,
    isError: query.isError,
    isFetchingNextPage: query.isFetchingNextPage,
    isNextPageError: query.isFetchNextPageError,
    fetchNextPage: query.fetchNextPage,
    refetch: query.refetch,
  };
}

const error = new APIError({ withUserFeedback: true });

/**
 * Null nodes are dropped, so items can be shorter than total: pages [a, null] and [b] give [a, b].
 * The total comes from the first page, and is 0 without one.
 */
const joinPages = ({ pages }: Pages) => ({
  items: pages
    .flatMap(({ aggregatedPromotionsAndProducts }) => aggregatedPromotionsAndProducts?.nodes ?? [])
    .filter(isNotNullish),
  total: pages[0]?.aggregatedPromotionsAndProducts?.pageInfo?.total ?? 0,
});
