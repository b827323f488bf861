import { startTransition, useLayoutEffect, useState } from 'react';
import type { SearchTypes, UniversalSearchState } from './productSearchSlice';
import { useResetProductSearch } from './useProductSearch';

/**
 * Begins anew each time a search screen opens, and tells when that is done. Before, the screen would show how the last
 * search ended, and search for it again.
 */
export function useFreshSearch(type: SearchTypes, searchState?: UniversalSearchState): boolean {
  const { resetSearch } = useResetProductSearch(type);
  const [firstState] = useState(searchState);
  const [isFresh, setIsFresh] = useState(false);
  useLayoutEffect(() => {
    resetSearch(firstState);
    startTransition(() => setIsFresh(true));
  }, [resetSearch, firstState]);
  return isFresh;
}
