import type { InfiniteData } from '@tanstack/react-query';
import { useCallback } from 'react';
import type { PektoBasicProductFragment } from '@/api/schema';
import { allOf, type Condition } from '@/app/cache/answer';
import { getAnswerState } from '@/app/cache/getAnswerState';
import { getNextPageParam, type PageParam } from '@/app/cache/getNextPageParam';
import type { QueryKeyFor } from '@/app/cache/queryKeys';
import { type QueryVariables, readVariables } from '@/app/cache/queryVariables';
import { useCreateInfiniteQuery } from '@/app/cache/useCreateInfiniteQuery';
import type { OperationDocument } from '@/app/cache/useRequest';
import { DEFAULT_PAGE_SIZE } from '@/app/configuration/appConstants';
import {
  useIsChoosingShop,
  usePektoBasketContext,
  usePektoBasketContextCatalogId,
} from '@/features/ecommerce/basket';
import { PektoYeltoBasicProduct, type YeltoBasicProduct } from '@/features/products';

type ProductPage = {
  nodes?: readonly (PektoBasicProductFragment | null)[] | null;
  pageInfo?: { page?: number | null; total?: number | null } | null;
};

type ProductPagesOptions<Data, Variables> = {
  document: OperationDocument<Data, Variables>;
  queryKey: (variables?: Variables) => QueryKeyFor<InfiniteData<NoInfer<Data>>>;
  variables: QueryVariables<NoInfer<Variables>>;
  enabled?: Condition;
  pageSize?: number;
  /** Where in an answer the products are. Keep it the same function. */
  getPage: (data: Data) => ProductPage | null | undefined;
};

const NONE: YeltoBasicProduct[] = [];

/** Products of the web shop, page by page, for lists that fetch more as the customer scrolls. */
export function useProductPages<Data, Variables extends { catalogId?: string }>({
  pageSize = DEFAULT_PAGE_SIZE,
  getPage,
  enabled = true,
  queryKey,
  ...request
}: ProductPagesOptions<Data, Variables>) {
  const chosenCatalogId = usePektoBasketContextCatalogId() ?? undefined;
  // A list that doesn't ask for a catalogue is of the chosen one.
  const catalogId = readVariables(request.variables, true).known?.catalogId ?? chosenCatalogId;
  // The context says which catalogue. Until it has come, the list isn't empty but on its way.
  const context = usePektoBasketContext();
  const select = useCallback(
    ({ pages }: InfiniteData<Data>) => ({
      products: pages.flatMap((page) =>
        (getPage(page)?.nodes ?? []).flatMap((record) =>
          // It is ordered where it was found, whichever shop the customer looks round in by then.
          record ? { ...PektoYeltoBasicProduct.fromListView(record), catalogId } : [],
        ),
      ),
      total: (pages[0] && getPage(pages[0])?.pageInfo?.total) ?? 0,
      firstPage: pages[0],
    }),
    [catalogId, getPage],
  );
  const query = useCreateInfiniteQuery<
    Data,
    Variables,
    ReturnType<typeof select>,
    PageParam | undefined
  >({
    ...request,
    queryKey: (variables) => queryKey(variables && { ...variables, catalogId }),
    enabled: allOf(enabled, !context.isLoading),
    initialPageParam: undefined,
    getNextPageParam(last) {
      const pageInfo = getPage(last)?.pageInfo;
      return getNextPageParam(pageInfo?.total, pageSize, pageInfo?.page);
    },
    select,
    meta: { isPassing: true },
  });
  // What the shop before has would pass for the new one's.
  const isChoosingShop = useIsChoosingShop();
  const { data, hasNextPage, fetchNextPage } = query;
  return {
    products: (!isChoosingShop && data?.products) || NONE,
    /** Of all pages. */
    total: data?.total ?? 0,
    firstPage: data?.firstPage,
    isLoading:
      isChoosingShop ||
      query.isLoading ||
      (query.isPending && (context.isLoading || context.isRefetching)),
    /** There is nothing to show: the first page didn't come. */
    isError: getAnswerState(query).isError,
    isFetchingNextPage: query.isFetchingNextPage,
    isNextPageError: query.isFetchNextPageError,
    // A refresh that is on its way goes on.
    fetchNextPage: hasNextPage ? () => fetchNextPage({ cancelRefetch: false }) : undefined,
    refetch: query.refetch,
  };
}
