import { useEffect, useMemo } from 'react';
import type { YeltoBasicProduct } from '@/features/products';
import { useProductPages } from './useProductPages';

export const PAGINATION_SIZE_LIMIT = 50;

/** Lists that are shown as a whole: their pages come one after another, each product once. */
export function useAllProductPages<Data, Variables extends object>({
  fetchAllPages,
  ...request
}: Parameters<typeof useProductPages<Data, Variables>>[0] & { fetchAllPages: boolean }) {
  const query = useProductPages(request);
  const { fetchNextPage, isFetchingNextPage, isNextPageError } = query;
  const hasNextPage = !!fetchNextPage;
  const { products } = query;
  useEffect(() => {
    if (fetchAllPages && !isFetchingNextPage && !isNextPageError) fetchNextPage?.();
    // oxlint-disable-next-line react-hooks/exhaustive-deps -- the function is another one at each drawing
  }, [fetchAllPages, hasNextPage, isFetchingNextPage, isNextPageError, products]);
  return { ...query, products: useMemo(() => withoutRepeats(products), [products]) };
}

/** Lists move on while they are read: what comes twice keeps its first place and its latest data. */
export const withoutRepeats = (products: readonly YeltoBasicProduct[]) => [
  ...new Map(products.map((product) => [product.id, product])).values(),
];
