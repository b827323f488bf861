/*
 * Shows earlier recipe searches and starts one again when it is pressed. The shared history view
 * gets the recipes' own storage key, which comes from the same module as searchAgain, so this list
 * stays apart from other histories.
 */
import { UniversalSearchHistoryView } from '@/features/search';
import { useTranslation } from '@/i18n/useTranslation';
import { RECIPES_SEARCH_HISTORY_KEY, useStartRecipesSearch } from './useStartRecipesSearch';

export function RecipesSearchHistoryView() {
  const { t } = useTranslation();
  const { searchAgain } = useStartRecipesSearch();
  return (
    <UniversalSearchHistoryView
      historyStorageKey={RECIPES_SEARCH_HISTORY_KEY}
      title={t('Recipes.SearchHistory.RecentlySearched.Title')}
      buttonTitle={t('Recipes.Search.Input.ClearSearchHistory')}
      emptyStateTitle={t('Recipes.SearchHistory.EmptyState.Title')}
      emptyStateBody={t('Recipes.SearchHistory.EmptyState.Body')}
      onItemPressed={searchAgain}
    />
  );
}
