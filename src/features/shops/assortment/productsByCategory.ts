import type { InfiniteData } from '@tanstack/react-query';
import {
  EnsignCountryCode,
  type GetProductsByCategoryQuery,
  type ProductItemFragment,
  SortOption,
  SortOrder,
} from '@/api/schema';
import { mapAnswer, whenKnown } from '@/app/cache/answer';
import { APIError } from '@/app/cache/APIError';
import { getNextPageParam } from '@/app/cache/getNextPageParam';
import { useCreateInfiniteQuery } from '@/app/cache/useCreateInfiniteQuery';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { DEFAULT_PAGE_SIZE } from '@/app/configuration/appConstants';
import { isDKMInMaintenanceMode } from '@/app/configuration/maintenanceModes';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import { MAX_PREVIEW_ITEMS } from '@/features/search';
import { DKM_KEYS, useDKMPreferredStore } from '@/features/stores';
import { getProductsByCategoryDocument } from '../operations';

const NONE: ProductItemFragment[] = [];

const ensignCountryCodes = [EnsignCountryCode.HarvelBelgium];

const collect = ({ pages }: InfiniteData<GetProductsByCategoryQuery>) => ({
  products: pages.flatMap(({ productsByCategory }) => productsByCategory?.nodes ?? []),
  total: pages[0]?.productsByCategory?.pageInfo.total ?? 0,
});

type Category = { categoryId: string; sortOption: SortOption; sortOrder?: SortOrder | null };

/** All products of a category, page by page. */
export function useDKMInfiniteProductsByCategory({ sortOrder, ...category }: Category) {
  const { preferredStoreID } = useDKMPreferredStore();
  const isClosed = useRemoteConfig(isDKMInMaintenanceMode);
  const query = useCreateInfiniteQuery({
    document: getProductsByCategoryDocument,
    queryKey: DKM_KEYS.productsByCategory,
    variables: whenKnown(preferredStoreID, (placeId) => ({
      ensignCountryCodes,
      limit: DEFAULT_PAGE_SIZE,
      ...category,
      placeId,
      ...(sortOrder && { sortOrder }),
    })),
    initialPageParam: undefined,
    getNextPageParam: ({ productsByCategory: list }) =>
      getNextPageParam(list?.pageInfo.total, DEFAULT_PAGE_SIZE, list?.pageInfo.page),
    select: collect,
    enabled: !isClosed,
    meta: { error: new APIError() },
  });
  const { data, hasNextPage, fetchNextPage } = query;
  return {
    products: data?.products ?? NONE,
    total: data?.total ?? 0,
    isLoading: query.isLoading,
    isError: query.isLoadingError,
    isNextPageError: query.isFetchNextPageError,
    isFetchingNextPage: query.isFetchingNextPage,
    fetchNextPage: hasNextPage ? () => fetchNextPage({ cancelRefetch: false }) : undefined,
    refetch: query.refetch,
  };
}

/** What customers like most in a category. */
export function useDKMPopularProducts(categoryId?: string) {
  const { preferredStoreID } = useDKMPreferredStore();
  const isClosed = useRemoteConfig(isDKMInMaintenanceMode);
  const { data, isLoading } = useCreateQuery({
    document: getProductsByCategoryDocument,
    queryKey: DKM_KEYS.productsByCategory,
    variables: categoryId
      ? mapAnswer(preferredStoreID, (placeId) => ({
          ensignCountryCodes,
          placeId,
          categoryId,
          limit: MAX_PREVIEW_ITEMS,
          sortOption: SortOption.Popularity,
          sortOrder: SortOrder.Asc,
        }))
      : { is: 'none' },
    enabled: !isClosed,
  });
  return { products: data?.productsByCategory?.nodes ?? NONE, isLoading };
}
