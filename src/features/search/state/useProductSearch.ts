import { useDeferredValue } from 'react';
import { useStore } from '@/app/store/useStore';
import { SearchTypes } from './productSearchSlice';

/** One of the app's searches: what it looks for, what it shows, and how to change both. */
export const useProductSearch = (type: SearchTypes) =>
  useStore(({ [type]: search }) => ({
    performSearch: search.performSearch,
    searchTerm: search.searchTerm,
    setSearchTerm: search.setSearchTerm,
    resetSearch: search.resetSearch,
    searchMethod: search.searchMethod,
    searchSuggestion: search.searchSuggestion,
    searchTermUnaltered: search.searchTermUnaltered,
    searchState: search.searchState,
    setSearchState: search.setSearchState,
  }));

export const useRecipesProductSearch = () => useProductSearch(SearchTypes.RecipesProductSearch);

export const useResetProductSearch = (type: SearchTypes) =>
  useStore(({ [type]: { resetSearch } }) => ({ resetSearch }));

/**
 * The same for what is drawn below the field: it may come a moment later, so that each letter shows at once. Every part
 * there reads this one, or the old results would look for the new term.
 */
export const useProductSearchBelow = (type: SearchTypes) =>
  useDeferredValue(useProductSearch(type));
