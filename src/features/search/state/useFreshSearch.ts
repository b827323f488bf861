import { useNavigation, useRoute } from '@react-navigation/native';
import { startTransition, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { useStore } from '@/app/store/useStore';
import { useFrontEffect } from '@/navigation/focus/useScreenEvents';
import { getKept, keepForReload } from '@/platform/reloads';
import { type ProductSearch, type SearchTypes, UniversalSearchState } from './productSearchSlice';

/**
 * Begins anew each time a search screen opens, and tells when that is done. Before, the screen would show how the last
 * search ended, and search for it again. Who comes back from another search of the same kind finds this one as it was,
 * and so does who loads the page again.
 */
export function useFreshSearch(type: SearchTypes, searchState?: UniversalSearchState): boolean {
  const navigation = useNavigation();
  const [isFocused] = useState(() => navigation.isFocused);
  const [isFresh, setIsFresh] = useState(false);
  const own = useRef<ProductSearch>(undefined);
  const keptAs = `${useRoute().key} search`;

  const begin = useLatestCallback(() => {
    const { resetSearch, performSearch } = useStore.getState()[type];
    resetSearch(searchState);
    const kept = getKept(keptAs) as ProductSearch | undefined;
    if (kept?.searchState === UniversalSearchState.SearchResults) {
      const { searchTerm, searchMethod, searchSuggestion, searchTermUnaltered } = kept;
      performSearch(searchTerm, searchMethod, searchSuggestion, searchTermUnaltered);
    }
    own.current = useStore.getState()[type];
    startTransition(() => setIsFresh(true));
  });
  useLayoutEffect(() => {
    if (isFocused()) begin();
  }, [begin, isFocused]);
  useEffect(() => keepForReload(keptAs, () => own.current), [keptAs]);

  useEffect(
    () =>
      useStore.subscribe(({ [type]: search }, { [type]: before }) => {
        if (search !== before && isFocused()) own.current = search;
      }),
    [isFocused, type],
  );
  useFrontEffect(true, () => {
    if (!own.current) begin();
    else if (own.current !== useStore.getState()[type]) useStore.setState({ [type]: own.current });
  });
  return isFresh;
}
