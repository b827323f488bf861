/*
 * Ties the shared sort sheet to the web shop's sorting options. The selected sort is passed on
 * with an accessibility hint added, and the opening function is wrapped.
 */
import type { PektoOrderBy } from '@/api/schema';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { useSortOrderBottomSheet } from '../sorting/useSortOrderBottomSheet';
import { PEKTO_PRODUCTS_SORTING_OPTIONS } from './sortingOptions';

/** The order of a list of the web shop, and the sheet to choose another. */
export function usePektoSortOrderBottomSheet() {
  const { t } = useTranslation();
  const { selectedSort, showSortOrderBottomSheet } = useSortOrderBottomSheet<PektoOrderBy>({
    sortingOptions: PEKTO_PRODUCTS_SORTING_OPTIONS,
  });
  return {
    selectedSort: {
      ...selectedSort,
      accessibilityHint: t('accessibility:Pekto.Products.Sorting.AccessibilityHint'),
    },
    // Callers open the sheet without arguments; the callback given here reports the sort option it
    // receives to analytics as a 'list sort'.
    showSortOrderBottomSheet: () =>
      showSortOrderBottomSheet((sortOption) =>
        Analytics.trackEvent({
          event_name: 'list sort',
          list_name: 'search results',
          list_sort_method: sortOption,
        }),
      ),
  };
}
