import { PRODUCT_SEARCH_HISTORY_KEY } from '../history/searchHistory';
import { useSearchHistory } from '../history/useSearchHistory';
import { SearchTypes } from '../state/productSearchSlice';
import { useProductSearch } from '../state/useProductSearch';

/** Everybody remembers what was typed. Some also what was chosen, which then comes first in the history. */
const REMEMBERS_SUGGESTIONS: readonly SearchTypes[] = [
  SearchTypes.TransversalProductSearch,
  SearchTypes.RiloProductSearch,
  SearchTypes.PektoProductSearch,
];
const REMEMBERS_HISTORY: readonly SearchTypes[] = [
  SearchTypes.TransversalProductSearch,
  SearchTypes.RiloProductSearch,
];

/** The ways in which a search of products begins. All of them lead to the results. */
export function useStartSearch(type: SearchTypes) {
  const { performSearch, searchTerm } = useProductSearch(type);
  const { saveSearchHistory } = useSearchHistory({ historyStorageKey: PRODUCT_SEARCH_HISTORY_KEY });
  return {
    searchTyped() {
      if (!searchTerm) return;
      saveSearchHistory(searchTerm);
      performSearch(searchTerm, 'user submitted');
    },
    searchAgain(term: string) {
      if (REMEMBERS_HISTORY.includes(type)) saveSearchHistory(term);
      performSearch(term, 'suggestion', 'history', searchTerm);
    },
    searchSuggested(term: string) {
      if (REMEMBERS_SUGGESTIONS.includes(type)) saveSearchHistory(term);
      performSearch(term, 'suggestion', 'keyword suggestion', searchTerm);
    },
  };
}
