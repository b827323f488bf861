/*
 * Loads the most bought products page by page and hands them out as one flat list, in the shape of
 * the lists that come whole plus three paging fields. The store and the maintenance state come
 * from a shared hook. The query starts by itself only for a registered customer while the brand is
 * open.
 */
import type { InfiniteData } from '@tanstack/react-query';
import type { GetGeneratedMostBoughtProductsQuery, ProductItemFragment } from '@/api/schema';
import { mapAnswer } from '@/app/cache/answer';
import { APIError } from '@/app/cache/APIError';
import { getNextPageParam } from '@/app/cache/getNextPageParam';
import { useCreateInfiniteQuery } from '@/app/cache/useCreateInfiniteQuery';
import { DEFAULT_PAGE_SIZE } from '@/app/configuration/appConstants';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { getGeneratedMostBoughtProductsDocument } from '../operations';
import { DKM_GENERATED_LISTS_KEYS } from './queryKeys';
import { useStoreOfLists } from './useStoreOfLists';

/**
 * A single empty array, so that products keeps its identity while there is no data.
 */
const NONE: ProductItemFragment[] = [];

/**
 * A page without a list adds nothing: pages with 20 products, null and 5 products give 25.
 */
const selectProducts = ({ pages }: InfiniteData<GetGeneratedMostBoughtProductsQuery>) =>
  pages.flatMap(({ generatedMostBoughtProducts }) => generatedMostBoughtProducts?.nodes ?? []);

/** What the customer buys most often, page by page. */
export function useDKMMostBoughtProducts() {
  const { variables, isOpen } = useStoreOfLists();
  const isRegistered = useIsUserRegistered();
  const query = useCreateInfiniteQuery({
    document: getGeneratedMostBoughtProductsDocument,
    queryKey: DKM_GENERATED_LISTS_KEYS.mostBought,
    variables: mapAnswer(variables, (store) => ({ ...store, limit: DEFAULT_PAGE_SIZE })),
    initialPageParam: undefined,
    // The next page follows from the total, the page size and the page just loaded; a null list
    // passes undefined for total and page.
    getNextPageParam: ({ generatedMostBoughtProducts: list }) =>
      getNextPageParam(list?.pageInfo.total, DEFAULT_PAGE_SIZE, list?.pageInfo.page),
    select: selectProducts,
    enabled: isOpen && isRegistered,
    meta: { error: new APIError({ withUserFeedback: true }) },
  });
  // After the last page fetchNextPage is undefined, which tells the list that there is no more.
  // With cancelRefetch false, a call during a running request leaves that request alone instead of
  // starting it again.
  const { hasNextPage, fetchNextPage } = query;
  return {
    products: query.data ?? NONE,
    isLoading: query.isLoading,
    isError: query.isLoadingError,
    refetch: query.refetch,
    isFetchingNextPage: query.isFetchingNextPage,
    isNextPageError: query.isFetchNextPageError,
    fetchNextPage: hasNextPage ? () => fetchNextPage({ cancelRefetch: false }) : undefined,
  };
}
