/*
 * Holds the sort order of a store's list and opens the sheet that changes it. The stored index
 * goes into the sheet's hook, which gives back the selected option. A new choice is reported first
 * and stored last. The button in the header and a link use the same handler, the link by way of
 * useOnArrival.
 */
import { SortOption } from '@/api/schema/enums';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { useSortOrderBottomSheet } from '@/features/search';
import { useDKMSortingOptionIndex } from '@/features/stores';
import { Analytics } from '@/identity/analytics/analytics';
import { sendCampaignEvent } from '@/identity/feedback/sendCampaignEvent';
import { LIST_SORTING_OPTIONS } from '../../sorting/listSortingOptions';
import type { ListBrand } from './listBrands';
import { useOnArrival } from './useOnArrival';

type List = {
  listId: string;
  brand: ListBrand;
  /** A link leads to the choice. */
  isHighlighted: boolean;
};

/** In which order the customer wants to see the list of a store. Both brands' lists go by the same choice. */
export function useListSortOrder({ listId, brand, isHighlighted }: List) {
  const { sortingOptionIndex, setSortingOptionIndex } = useDKMSortingOptionIndex();
  const { selectedSort, showSortOrderBottomSheet } = useSortOrderBottomSheet({
    sortingOptions: LIST_SORTING_OPTIONS,
    sortingOptionIndex,
  });
  const handleSortingOptionPressed = useLatestCallback(() =>
    showSortOrderBottomSheet((sortOption, index) => {
      // Only the walking route sends a campaign event, while each choice is tracked.
      if (sortOption === SortOption.Walkroute) sendCampaignEvent(brand.sortedByRouteEvent);
      handleChangeSortOrderAnalytics(listId, sortOption);
      // A position is stored, not the option itself, so reordering LIST_SORTING_OPTIONS would give
      // a stored index another meaning.
      setSortingOptionIndex(index);
    }),
  );
  useOnArrival(isHighlighted, handleSortingOptionPressed);
  return { selectedSort, handleSortingOptionPressed };
}

const handleChangeSortOrderAnalytics = (listId: string, sortOption: SortOption) =>
  Analytics.trackEvent({
    event_name: 'list sort',
    list_name: 'harvel shopping list',
    list_id: listId,
    list_sort_method: sortOption,
  });
