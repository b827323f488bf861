import { useEffect, useEffectEvent, useMemo } from 'react';
import { useProductPages } from './useProductPages';
import { withoutRepeats } from './withoutRepeats';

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
