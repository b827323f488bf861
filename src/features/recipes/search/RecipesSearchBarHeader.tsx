/*
 * Puts the search field in the navigation header and links it to the shared recipe search. Typing
 * changes the term in useRecipesProductSearch, submitting goes through useStartRecipesSearch, and
 * the filter button opens the filter screens with the current term and subject. The button is
 * absent while suggestions show.
 */
import { useNavigation } from '@react-navigation/native';
import { UniversalSearchState, useRecipesProductSearch } from '@/features/search';
import { useTranslation } from '@/i18n/useTranslation';
import { SearchBarHeader } from '@/ui/search/SearchBarHeader';
import type { RecipesSubject } from './useFilteredRecipes';
import { useRecipesSearchFilters } from './useRecipesSearchFilters';
import { useStartRecipesSearch } from './useStartRecipesSearch';

/**
 * The term is left out because the field reads it from the search state; the parent needn't know
 * it.
 */
type Props = Omit<RecipesSubject, 'searchTerm'> & { opensKeyboard: boolean };

/** The field, and beside the results the way to their filters. */
export function RecipesSearchBarHeader({ opensKeyboard, ...subject }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { searchTerm, searchState, setSearchTerm, resetSearch } = useRecipesProductSearch();
  const { searchTyped } = useStartRecipesSearch();
  // The badge counts the filters in force for the results, not those still being chosen. Zero
  // becomes undefined, so that no badge with 0 appears.
  const { activeNumberOfFiltersEnabled } = useRecipesSearchFilters();
  const placeholder = t('Recipes.Search.Input.Placeholder');
  return (
    <SearchBarHeader
      value={searchTerm}
      placeholder={placeholder}
      accessibilityLabel={placeholder}
      autoCorrect={false}
      // oxlint-disable-next-line jsx-a11y/no-autofocus -- who presses a search bar wants to type
      autoFocus={opensKeyboard}
      onChangeText={setSearchTerm}
      onClear={() => resetSearch()}
      onSubmitEditing={searchTyped}
      navigationButtons={[
        searchState !== UniversalSearchState.SearchSuggestions && {
          icon: 'FunctionalFilter',
          badge: activeNumberOfFiltersEnabled || undefined,
          accessibilityLabel: t('accessibility:Stores.Filter.AccessibilityLabel'),
          // Opens the nested navigator at its first screen. The parameters are copied at the
          // press, so the filter screens work on that term.
          onPress: () =>
            navigation.navigate('MODAL_RECIPES_SEARCH_FILTER_NAVIGATOR', {
              screen: 'RECIPES_SEARCH_FILTER_SEARCH_SCREEN',
              params: { searchTerm, ...subject },
            }),
        },
      ]}
    />
  );
}
