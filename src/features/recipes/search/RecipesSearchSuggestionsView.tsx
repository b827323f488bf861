/*
 * Lists suggestions for the term being typed and starts a search with the one pressed. The subject
 * limits them to the selected shop or the favourites. A failed request is passed on as still
 * searching, so that the empty state doesn't claim there are no matches.
 */
import { SearchSuggestionsList } from '@/features/search';
import { useTranslation } from '@/i18n/useTranslation';
import { useThemedStyles } from '@/theme/themedStyles';
import { Offline } from '@/ui/states/Offline';
import type { RecipesSubject } from './useFilteredRecipes';
import { useRecipesSearchSuggestions } from './useRecipesSearchSuggestions';
import { useStartRecipesSearch } from './useStartRecipesSearch';

export function RecipesSearchSuggestionsView(subject: RecipesSubject) {
  const { t } = useTranslation();
  // Called without styles of its own, since only the theme's colour for the icon is needed.
  const { colors } = useThemedStyles().theme;
  const { searchSuggested } = useStartRecipesSearch();
  const { suggestions, isSearching, isError } = useRecipesSearchSuggestions(subject);
  return (
    <Offline.State>
      <SearchSuggestionsList
        searchSuggestions={suggestions}
        searchTerm={subject.searchTerm}
        // Without an answer nobody knows whether there are matches.
        isSearching={isSearching || isError}
        emptyState={{
          title: t('Recipes.Search.SearchSuggestions.EmptyState.Title'),
          body: t('Recipes.Search.SearchSuggestions.EmptyState.Body'),
          icon: 'FunctionalSearch',
          iconColor: colors.colorNeutral600,
        }}
        onItemPressed={searchSuggested}
      />
    </Offline.State>
  );
}
