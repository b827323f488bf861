import { useDeferredValue } from 'react';
import { UniversalSearchState, useRecipesProductSearch } from '@/features/search';
import { RecipesSearchHistoryView } from './RecipesSearchHistoryView';
import { RecipesSearchResultsView } from './RecipesSearchResultsView';
import { RecipesSearchSuggestionsView } from './RecipesSearchSuggestionsView';
import type { RecipesSubject } from './useFilteredRecipes';

/** Below the field: what fits how far the search has come. It may come a moment late, so that each letter shows at once. */
export function RecipesSearchView(subject: Omit<RecipesSubject, 'searchTerm'>) {
  const search = useDeferredValue(useRecipesProductSearch());
  const { searchTerm, searchState } = search;
  if (searchState === UniversalSearchState.SearchSuggestions)
    return <RecipesSearchSuggestionsView searchTerm={searchTerm} {...subject} />;
  if (searchState === UniversalSearchState.Overview) return <RecipesSearchHistoryView />;
  // Before anything is typed all recipes are there. Each term begins anew, without the filters of the one before.
  return <RecipesSearchResultsView key={searchTerm} search={search} {...subject} />;
}
