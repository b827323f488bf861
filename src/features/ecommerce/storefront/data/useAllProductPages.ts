import { useEffect, useEffectEvent, useMemo } from 'react';
import type { YeltoBasicProduct } from '@/features/products';
import { useProductPages } from './useProductPages';

export const PAGINATION_SIZE_LIMIT = 50;

/** Lists that are shown as a whole: their pages come one after another, each product once. */
export function useAllProductPages<Data, Variables extends object>({
  fetchAllPages,
  ...request
}: Parameters<typeof useProductPages<Data, Variables>>[0] & { fetchAllPages: boolean }) {
  const query = useProductPages(request);
  const { fetchNextPage, isFetchingNextPage, isNextPageError, products } = query;
  const isDue = fetchAllPages && !!fetchNextPage && !isFetchingNextPage && !isNextPageError;
  const fetchMore = useEffectEvent(() => void fetchNextPage?.());
  useEffect(() => {
    if (isDue) fetchMore();
  }, [isDue]);
  return { ...query, products: useMemo(() => withoutRepeats(products), [products]) };
}

/** Lists move on while they are read: what comes twice keeps its first place and its latest data. */
export const withoutRepeats = (products: readonly YeltoBasicProduct[]) => [
  ...new Map(products.map((product) => [product.id, product])).values(),
];
