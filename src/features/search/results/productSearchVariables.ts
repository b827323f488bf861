import type { ProductSearchFilter, SortOption, SortOrder } from '@/api/schema';

/** What a brand's search is told; the store and the page are added to it. */
export type ProductSearchVariables = {
  searchTerm: string;
  sortOption: SortOption;
  sortOrder?: SortOrder | null;
  includePreferenceFilter: boolean;
  filter?: ProductSearchFilter;
  /** Products in promotion only. */
  inActions?: boolean;
};
