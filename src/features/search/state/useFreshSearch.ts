import { useNavigation } from '@react-navigation/native';
import { startTransition, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { useStore } from '@/app/store/useStore';
import { useFrontEffect } from '@/navigation/focus/useScreenEvents';
import type { ProductSearch, SearchTypes, UniversalSearchState } from './productSearchSlice';

/**
 * Begins anew each time a search screen opens, and tells when that is done. Before, the screen would show how the last
 * search ended, and search for it again. Who comes back from another search of the same kind finds this one as it was.
 */
export function useFreshSearch(type: SearchTypes, searchState?: UniversalSearchState): boolean {
  const navigation = useNavigation();
  const [isFocused] = useState(() => navigation.isFocused);
  const [isFresh, setIsFresh] = useState(false);
  const own = useRef<ProductSearch>(undefined);

  const begin = useLatestCallback(() => {
    useStore.getState()[type].resetSearch(searchState);
    own.current = useStore.getState()[type];
    startTransition(() => setIsFresh(true));
  });
  useLayoutEffect(() => {
    if (isFocused()) begin();
  }, [begin, isFocused]);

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
