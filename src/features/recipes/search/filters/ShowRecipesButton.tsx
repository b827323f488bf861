/*
 * Shows how many recipes the pending filters would leave and turns those filters into the active
 * ones on a press. The answer comes in through `search`, while both sets of filters come from the
 * shared store. A press sends the measurement, applies the filters and goes back in the parent
 * navigator.
 */
import { useNavigation } from '@react-navigation/native';
import { useTranslation } from '@/i18n/useTranslation';
import { SearchFilterBottomBanner } from '@/ui/filters/SearchFilterBottomBanner';
import { useRecipesSearchFilterTranslations } from '../../data/useRecipesSearchFilterTranslations';
import { trackRecipeListFilterEvent } from '../../recipeEvents';
import { createFiltersToTrack } from '../recipeFilters';
import { useRecipesSearchFilters } from '../useRecipesSearchFilters';
import type { usePendingRecipes } from './usePendingRecipes';

type Props = { search: ReturnType<typeof usePendingRecipes> };

/** Tells how many recipes the filters would leave, and applies them. */
export function ShowRecipesButton({ search }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // `counts` gathers what is left over, the two numbers of filters among it.
  const { filters, activeFilters, applyFilters, ...counts } = useRecipesSearchFilters();
  const { filterTranslations } = useRecipesSearchFilterTranslations();
  const { facets, total, isLoading, isError, refetch } = search;

  const showRecipes = () => {
    // Only the numbers are compared: going from 3 active filters to 1 is a removal, while swapping
    // one filter for another is a plain 'list filter'.
    const isLess = counts.activeNumberOfFiltersEnabled > counts.numberOfFiltersEnabled;
    // Both sets are those of this render, so `activeFilters` still means the ones applied before
    // this press.
    trackRecipeListFilterEvent({
      eventName: isLess ? 'list filter removal' : 'list filter',
      totalResults: total,
      listFilters: createFiltersToTrack(filters, filterTranslations, facets),
      activeListFilters: createFiltersToTrack(activeFilters, filterTranslations, facets),
    });
    applyFilters();
    navigation.getParent()?.goBack();
  };

  return (
    <SearchFilterBottomBanner
      buttonLabel={
        total > 0
          ? t('Recipes.Search.Filter.PrimaryButton.Result', { count: total })
          : t('Recipes.Search.Filter.PrimaryButton.NoResults')
      }
      isButtonLoading={isLoading}
      isButtonDisabled={total === 0 && !isLoading}
      onButtonPressed={showRecipes}
      onRetry={isError ? refetch : undefined}
    />
  );
}
