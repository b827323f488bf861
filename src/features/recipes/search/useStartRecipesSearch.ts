import { useRecipesProductSearch, useSearchHistory } from '@/features/search';

export const RECIPES_SEARCH_HISTORY_KEY = 'recipesSearchHistory';

/** The ways in which a search of recipes begins. All of them lead to the results. */
export function useStartRecipesSearch() {
  const { performSearch, searchTerm } = useRecipesProductSearch();
  const { saveSearchHistory } = useSearchHistory({ historyStorageKey: RECIPES_SEARCH_HISTORY_KEY });
  return {
    searchTyped() {
      if (!searchTerm) return;
      saveSearchHistory(searchTerm);
      performSearch(searchTerm, 'user submitted');
    },
    searchSuggested(suggestion: string) {
      saveSearchHistory(suggestion);
      performSearch(suggestion, 'suggestion', 'keyword suggestion', searchTerm);
    },
    /** It keeps its place in the history. */
    searchAgain: (term: string) => performSearch(term, 'suggestion', 'history'),
  };
}
