import type { InfiniteData } from '@tanstack/react-query';
import { APIError } from '@/app/cache/APIError';
import { getNextPageParam, type PageParam } from '@/app/cache/getNextPageParam';
import type { QueryKeyFor } from '@/app/cache/queryKeys';
import type { QueryVariables } from '@/app/cache/queryVariables';
import { useCreateInfiniteQuery } from '@/app/cache/useCreateInfiniteQuery';
import type { OperationDocument } from '@/app/cache/useRequest';
import { DEFAULT_PAGE_SIZE } from '@/app/configuration/appConstants';

type Answer<Product> = {
  productSearch?: {
    nodes?: readonly Product[] | null;
    pageInfo?: { page?: number | null; total?: number | null } | null;
  } | null;
};

type ProductPagesOptions<Data, Variables> = {
  document: OperationDocument<Data, Variables>;
  queryKey: (variables?: Variables) => QueryKeyFor<InfiniteData<NoInfer<Data>>>;
  variables: QueryVariables<NoInfer<Variables>>;
  enabled?: boolean;
};

const NONE: never[] = [];

/** A search of products, page by page, for lists that fetch more as the customer scrolls. */
export function useProductPages<Data extends Answer<object>, Variables extends object>({
  document,
  queryKey,
  variables,
  enabled,
}: ProductPagesOptions<Data, Variables>) {
  type Product = NonNullable<NonNullable<NonNullable<Data['productSearch']>['nodes']>[number]>;
  const query = useCreateInfiniteQuery<
    Data,
    Variables,
    ReturnType<typeof collect<Product>>,
    PageParam | undefined
  >({
    document,
    queryKey,
    variables,
    enabled,
    initialPageParam: undefined,
    getNextPageParam: ({ productSearch }) =>
      getNextPageParam(
        productSearch?.pageInfo?.total,
        DEFAULT_PAGE_SIZE,
        productSearch?.pageInfo?.page,
      ),
    select: collect as unknown as (data: InfiniteData<Data>) => ReturnType<typeof collect<Product>>,
    // Nobody who comes back to forty pages wants to wait for all of them again.
    refetchOnReconnect: false,
    refetchOnWindowFocus: false,
    meta: { error: new APIError(), isPassing: true },
  });
  const { data, hasNextPage, fetchNextPage } = query;
  return {
    products: data?.products ?? (NONE as Product[]),
    total: data?.total ?? 0,
    /** Changes with each answer. */
    pages: data?.pages,
    isLoading: query.isLoading,
    /** There is nothing to show: the first page didn't come. */
    isError: query.isLoadingError,
    isNextPageError: query.isFetchNextPageError,
    isFetchingNextPage: query.isFetchingNextPage,
    // A refresh that is on its way goes on.
    fetchNextPage: hasNextPage ? () => fetchNextPage({ cancelRefetch: false }) : undefined,
    refetch: query.refetch,
  };
}

const collect = <Product>({ pages }: InfiniteData<Answer<Product>>) => ({
  pages,
  products: pages.flatMap(({ productSearch }) => productSearch?.nodes ?? []) as Product[],
  total: pages[0]?.productSearch?.pageInfo?.total ?? 0,
});
