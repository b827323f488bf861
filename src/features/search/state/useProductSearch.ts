import { NavigationContext } from '@react-navigation/native';
import { type ContextType, use, useDeferredValue, useState, useSyncExternalStore } from 'react';
import { useStore } from '@/app/store/useStore';
import { type ProductSearch, SearchTypes } from './productSearchSlice';

/**
 * One of the app's searches: what it looks for, what it shows, and how to change both. A covered screen stays as it
 * is: what changes then belongs to another search of the same kind, such as the one that fills a list.
 */
export function useProductSearch(type: SearchTypes): ProductSearch {
  const navigation = use(NavigationContext);
  const [{ subscribe, read }] = useState(() => followInFront(type, navigation));
  return useSyncExternalStore(subscribe, read, read);
}

type Navigation = ContextType<typeof NavigationContext>;

function followInFront(type: SearchTypes, navigation: Navigation) {
  const isInFront = () => navigation?.isFocused() ?? true;
  let shown = useStore.getState()[type];
  return {
    read: () => shown,
    subscribe(tell: () => void) {
      // It may have begun anew since the first drawing.
      if (isInFront()) shown = useStore.getState()[type];
      return useStore.subscribe(({ [type]: search }, { [type]: before }) => {
        if (search === before || !isInFront()) return;
        shown = search;
        tell();
      });
    },
  };
}

export const useRecipesProductSearch = () => useProductSearch(SearchTypes.RecipesProductSearch);

/**
 * The same for what is drawn below the field: it may come a moment later, so that each letter shows at once. Every part
 * there reads this one, or the old results would look for the new term.
 */
export const useProductSearchBelow = (type: SearchTypes) =>
  useDeferredValue(useProductSearch(type));
