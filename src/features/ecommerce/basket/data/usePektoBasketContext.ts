import { useDelayRefetchOnMutating } from './useDelayRefetchOnMutating';
import { useSelectPektoBasketContext } from './useSelectPektoBasketContext';

const selectNothing = () => null;

/** How the query of the basket context is doing. Its values have selectors of their own. */
export function usePektoBasketContext(options?: { enabled?: boolean }) {
  const { isLoading, isRefetching, refetch } = useSelectPektoBasketContext(selectNothing, options);
  return { isLoading, isRefetching, refetch: useDelayRefetchOnMutating(refetch) };
}
