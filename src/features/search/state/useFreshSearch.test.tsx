/*
 * Follows searches of one kind that lie above each other, through a navigation that the test moves
 * by hand. Both screens use the same entry in the store, so these tests show whether each gets its
 * own search back. Opening mounts the hooks, `move` brings a screen to the front or away from it,
 * and `close` unmounts it.
 */
import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react';
import type { ComponentProps, ReactNode } from 'react';
import { useStore } from '@/app/store/useStore';
import { getKept, keepForReload } from '@/platform/reloads';
import { SearchTypes, UniversalSearchState } from './productSearchSlice';
import { useFreshSearch } from './useFreshSearch';
import { useProductSearch } from './useProductSearch';

// Nothing is really kept between loads here; a test says itself what `getKept` returns.
jest.mock('@/platform/reloads');
jest.mocked(keepForReload).mockReturnValue(() => undefined);

type Navigation = ComponentProps<typeof NavigationContext.Provider>['value'];

function openSearch(isInFront = true) {
  const listeners = { focus: new Set<() => void>(), blur: new Set<() => void>() };
  const navigation = {
    // Reads the variable at the time of the call. The hook holds on to this function from its
    // first render, so it has to follow later moves.
    isFocused: () => isInFront,
    addListener(event: keyof typeof listeners, listener: () => void) {
      listeners[event].add(listener);
      return () => listeners[event].delete(listener);
    },
  } as unknown as Navigation;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <NavigationContext.Provider value={navigation}>
      <NavigationRouteContext.Provider value={{ key: 'search', name: 'SEARCH' }}>
        {children}
      </NavigationRouteContext.Provider>
    </NavigationContext.Provider>
  );
  // Both hooks run in one component, so the term is read from the same render that tells whether
  // the search is fresh.
  const { result, unmount } = renderHook(
    () => ({
      isFresh: useFreshSearch(SearchTypes.TransversalProductSearch),
      ...useProductSearch(SearchTypes.TransversalProductSearch),
    }),
    { wrapper },
  );
  return {
    search: (term: string) => act(() => result.current.performSearch(term, 'user submitted')),
    getTerm: () => result.current.searchTerm,
    isFresh: () => result.current.isFresh,
    // The order matters: the screen counts as focused first, then an unrelated part of the store
    // changes, and only then does the focus event come. In between, the store still holds the
    // other screen's search, and the hook must not take that for its own.
    move(toFront: boolean) {
      isInFront = toFront;
      // Other parts of the app follow the way too, some of them sooner.
      act(() => useStore.setState({ isBottomTabBarVisible: toFront }));
      act(() => listeners[toFront ? 'focus' : 'blur'].forEach((tell) => tell()));
    },
    close: unmount,
  };
}

test('a search above another of its kind begins anew, and leaves that one as it is', () => {
  const below = openSearch();
  below.search('melk');
  below.move(false);

  // Resets the shared entry while the lower screen is out of focus, so that one's own copy still
  // says `'melk'`.
  const above = openSearch();
  expect(above.getTerm()).toBe('');
  above.search('zout');
  expect([below.getTerm(), above.getTerm()]).toEqual(['melk', 'zout']);

  above.close();
  // Coming to the front puts the lower screen's copy back into the store, in place of `'zout'`.
  below.move(true);
  expect(below.getTerm()).toBe('melk');
  // A search that was put back still has working actions.
  below.search('boter');
  expect(below.getTerm()).toBe('boter');
});

test('a search that a reload brings back below another screen begins once that is closed', () => {
  // Mounted out of focus, so the layout effect skips the beginning; the focus event makes up for
  // it, as there is no search of its own yet.
  const below = openSearch(false);
  expect(below.isFresh()).toBe(false);
  below.move(true);
  expect(below.isFresh()).toBe(true);
});

test('a page that is loaded again shows what was found, but no half a word', () => {
  const found = { searchTerm: 'melk', searchState: UniversalSearchState.SearchResults };
  // Holds for one call, so the second opening gets the half-typed word. That one isn't in the
  // results state and is dropped, leaving the term empty.
  jest.mocked(getKept).mockReturnValueOnce(found);
  expect(openSearch().getTerm()).toBe('melk');
  const typed = { searchTerm: 'me', searchState: UniversalSearchState.SearchSuggestions };
  jest.mocked(getKept).mockReturnValueOnce(typed);
  expect(openSearch().getTerm()).toBe('');
});
