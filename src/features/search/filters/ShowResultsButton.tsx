/*
 * Draws the banner button for a filter that is being edited, labelled with the number of products
 * that would be left. The total and the loading state come in through search, the pending and the
 * active filter through the context. A press reports the change to analytics, applies the filter
 * and goes back.
 */
import { useNavigation } from '@react-navigation/native';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { SearchFilterBottomBanner } from '@/ui/filters/SearchFilterBottomBanner';
import { ProductCategoryType, useProductCategories } from '../categories/useProductCategories';
import { createFiltersToTrack } from './createFiltersToTrack';
import type { usePendingSearch } from './usePendingSearch';
import { useProductFilterContext } from './useProductFilterContext';

type ShowResultsButtonProps = { search: ReturnType<typeof usePendingSearch> };

/** Tells how much the filter would leave, and applies it. */
export function ShowResultsButton({ search }: ShowResultsButtonProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const filters = useProductFilterContext();
  const { rootCategories } = useProductCategories({ type: ProductCategoryType.Dkm });
  const { total, isLoading, isError, refetch } = search;

  const showResults = () => {
    // Compares counts, not contents: going from 3 filters to 2 is a removal, while swapping one
    // brand for another leaves the count equal and is reported as 'list filter'.
    const isLess = filters.activeNumberOfFiltersEnabled > filters.numberOfFiltersEnabled;
    // The active pair is renamed to the shape createFiltersToTrack takes; filters already carries
    // the pending pair under those names.
    const active = {
      filter: filters.activeFilter,
      includePreferenceFilter: filters.activeIncludePreferenceFilter,
    };
    Analytics.trackEvent({
      event_name: isLess ? 'list filter removal' : 'list filter',
      list_name: 'search results',
      search_result: total,
      list_filters: createFiltersToTrack(filters, rootCategories),
      active_list_filters: createFiltersToTrack(active, rootCategories),
    });
    filters.applyFilter();
    // Goes back in the navigator around this one, not within it; without a parent nothing happens.
    navigation.getParent()?.goBack();
  };

  // The button is disabled only while loading with a total of 0. Once loaded, a total of 0 can
  // still be applied, under the label for no results.
  return (
    <SearchFilterBottomBanner
      buttonLabel={
        total > 0
          ? t('dkm:Stores.Assortment.Search.Filter.ButtonPrimary.Results', { count: total })
          : t('dkm:Stores.Assortment.Search.Filter.ButtonPrimary.NoResults')
      }
      isButtonLoading={isLoading}
      isButtonDisabled={isLoading && total === 0}
      onButtonPressed={showResults}
      onRetry={isError ? refetch : undefined}
    />
  );
}
