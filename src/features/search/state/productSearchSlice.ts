/*
 * Keeps the state of the app's searches side by side in the store, all made by the same
 * `createSearch`. Typing leads to suggestions, performing a search leads to results, and resetting
 * leads back to the start. Each change replaces the search object it concerns and no other, and
 * `useFreshSearch` relies on that when it compares searches by identity.
 */
import type { SetState, SliceCreator } from '@/app/store/slice';

/** The searches of the app; each keeps its own state under its name. */
export const SearchTypes = {
  DkmProductSearch: 'dkmProductSearch',
  PektoProductSearch: 'pektoProductSearch',
  RiloProductSearch: 'riloProductSearch',
  RecipesProductSearch: 'recipesProductSearch',
  TransversalProductSearch: 'transversalProductSearch',
} as const;
/**
 * The union of the values, such as `'dkmProductSearch'`, which are also the keys in the store.
 */
export type SearchTypes = (typeof SearchTypes)[keyof typeof SearchTypes];

/** What a search screen shows. */
export const UniversalSearchState = {
  SearchHistory: 0,
  SearchSuggestions: 1,
  SearchResults: 2,
  Overview: 3,
} as const;
/**
 * `SearchHistory` is 0 and so falsy: a missing state has to be told by undefined, not by
 * truthiness.
 */
export type UniversalSearchState = (typeof UniversalSearchState)[keyof typeof UniversalSearchState];

export type SearchMethod = 'user typed' | 'user submitted' | 'suggestion';
export type SearchSuggestion = 'history' | 'keyword suggestion';

type Search = {
  searchTerm: string;
  /** What the customer had typed when a suggestion was chosen. */
  searchTermUnaltered: string | undefined;
  searchState: UniversalSearchState;
  searchMethod: SearchMethod;
  searchSuggestion: SearchSuggestion | undefined;
};

export type ProductSearch = Search & {
  performSearch(
    searchTerm: string,
    searchMethod: SearchMethod,
    searchSuggestion?: SearchSuggestion,
    searchTermUnaltered?: string,
  ): void;
  resetSearch(searchState?: UniversalSearchState): void;
  setSearchTerm(text: string): void;
  setSearchMethod(searchMethod: SearchMethod): void;
  setSearchState(searchState: UniversalSearchState): void;
};

export type ProductSearchSlice = Record<SearchTypes, ProductSearch>;

/**
 * Holds the fields without the actions, so a reset can spread it over a search and leave its
 * actions in place.
 */
const INITIAL_STATE: Search = {
  searchTerm: '',
  searchTermUnaltered: '',
  searchState: UniversalSearchState.SearchHistory,
  searchMethod: 'user typed',
  searchSuggestion: 'history',
};

export const productSearchSlice: SliceCreator<ProductSearchSlice> = (set) => ({
  dkmProductSearch: createSearch('dkmProductSearch', set),
  pektoProductSearch: createSearch('pektoProductSearch', set),
  riloProductSearch: createSearch('riloProductSearch', set),
  recipesProductSearch: createSearch('recipesProductSearch', set),
  transversalProductSearch: createSearch('transversalProductSearch', set),
});

function createSearch(type: SearchTypes, set: SetState<ProductSearchSlice>): ProductSearch {
  // Spreads the current search first, so fields that aren't named keep their value and the actions
  // survive. It returns a single key and leaves the rest of the store to be merged in by `set`.
  const change = (fields: Partial<Search>) =>
    set((searches) => ({ [type]: { ...searches[type], ...fields } }));
  return {
    ...INITIAL_STATE,
    // Arguments that are left out overwrite the old values with undefined, so a typed search
    // doesn't keep the origin of an earlier suggestion.
    performSearch: (searchTerm, searchMethod, searchSuggestion, searchTermUnaltered) =>
      change({
        searchTerm,
        searchMethod,
        searchSuggestion,
        searchTermUnaltered,
        searchState: UniversalSearchState.SearchResults,
      }),
    // The default applies to undefined only; a 0 that is passed is used as it is.
    resetSearch: (searchState = UniversalSearchState.SearchHistory) =>
      change({ ...INITIAL_STATE, searchState }),
    setSearchTerm(text) {
      // Blanks at the start go, those at the end stay, so that a second word can be typed: `' melk
      // '` becomes `'melk '` and shows suggestions, while `'  '` becomes empty and shows the
      // history.
      const searchTerm = text.trimStart();
      change({
        searchTerm,
        searchMethod: 'user typed',
        searchState: searchTerm
          ? UniversalSearchState.SearchSuggestions
          : UniversalSearchState.SearchHistory,
      });
    },
    setSearchMethod: (searchMethod) => change({ searchMethod }),
    setSearchState: (searchState) => change({ searchState }),
  };
}
