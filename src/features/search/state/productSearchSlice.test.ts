/*
 * Checks what the actions of a search do to its state, and that they leave the other searches
 * alone. The cases run against the real store, one search being changed and another watched.
 */
import { useStore } from '@/app/store/useStore';
import { type ProductSearch, UniversalSearchState } from './productSearchSlice';

const { SearchHistory, SearchSuggestions, SearchResults, Overview } = UniversalSearchState;
/**
 * Reads the store at each call, because a change replaces the search object and an earlier one
 * would show old values.
 */
const search = () => useStore.getState().dkmProductSearch;

// Expectations name just the fields that matter, as `toMatchObject` ignores the rest. An explicit
// undefined does count: the initial `'history'` suggestion has to be gone.
test.each<[string, (search: ProductSearch) => void, Partial<ProductSearch>]>([
  [
    'blanks alone are no term',
    ({ setSearchTerm }) => setSearchTerm('  '),
    { searchTerm: '', searchState: SearchHistory },
  ],
  [
    'blanks at the end stay',
    ({ setSearchTerm }) => setSearchTerm(' melk '),
    { searchTerm: 'melk ', searchState: SearchSuggestions, searchMethod: 'user typed' },
  ],
  [
    'a typed search has no other origin',
    ({ performSearch }) => performSearch('melk', 'user submitted'),
    { searchState: SearchResults, searchSuggestion: undefined, searchTermUnaltered: undefined },
  ],
  [
    'the first letter leaves the overview',
    ({ resetSearch, setSearchTerm }) => {
      resetSearch(Overview);
      setSearchTerm('m');
    },
    { searchState: SearchSuggestions },
  ],
])('%s, and other searches stay as they are', (_name, change, expected) => {
  const others = useStore.getState().transversalProductSearch;
  // The cases share one store, so what the previous one left is cleared first.
  search().resetSearch();
  change(search());
  expect(search()).toMatchObject(expected);
  // Compares by identity: even an equal copy would fail.
  expect(useStore.getState().transversalProductSearch).toBe(others);
});
