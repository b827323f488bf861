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

export const useTransversalProductSearch = () =>
  useProductSearch(SearchTypes.TransversalProductSearch);
export const useDkmProductSearch = () => useProductSearch(SearchTypes.DkmProductSearch);
export const usePektoProductSearch = () => useProductSearch(SearchTypes.PektoProductSearch);
export const useRiloProductSearch = () => useProductSearch(SearchTypes.RiloProductSearch);
export const useRecipesProductSearch = () => useProductSearch(SearchTypes.RecipesProductSearch);

/** For who shows something only while nobody types, and needn't follow each letter. */
export const useProductSearchState = (type: SearchTypes) =>
  useStore(({ [type]: { searchState } }) => ({ searchState }));

export const useTransversalProductSearchState = () =>
  useProductSearchState(SearchTypes.TransversalProductSearch);
export const useRecipesProductSearchState = () =>
  useProductSearchState(SearchTypes.RecipesProductSearch);

export const useResetProductSearch = (type: SearchTypes) =>
  useStore(({ [type]: { resetSearch } }) => ({ resetSearch }));
