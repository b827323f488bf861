/*
 * Pairs the sort options and orders of the API with the text keys of their labels. Since a choice
 * is kept as an index, moving or inserting an entry makes stored choices point at another option.
 */
import { SortOption, SortOrder } from '@/api/schema/enums';
import type { TextKey } from '@/i18n/textKey';

type ListSortingOption = {
  sortOption: SortOption;
  sortOrder: SortOrder | null;
  translationKey: TextKey;
};

/** The customer's choice is stored as a place in this table. */
export const LIST_SORTING_OPTIONS = [
  {
    sortOption: SortOption.Relevance,
    sortOrder: null,
    translationKey: 'Products.Sorting.Options.LastAdded',
  },
  {
    sortOption: SortOption.Category,
    sortOrder: SortOrder.Asc,
    translationKey: 'Products.Sorting.Options.Category',
  },
  {
    sortOption: SortOption.Walkroute,
    sortOrder: SortOrder.Asc,
    translationKey: 'Products.Sorting.Options.Walkroute',
  },
] as const satisfies readonly ListSortingOption[];
