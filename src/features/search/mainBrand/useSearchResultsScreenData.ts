import type { SortOption, SortOrder } from '@/api/schema';
import { useProductFilterContext } from '../filters/useProductFilterContext';
import { useDKMInfiniteProductSearch } from '../results/useDKMInfiniteProductSearch';
import type { SearchTracking } from '../results/useTrackProductSearch';

type SearchResultsScreenData = SearchTracking & {
  searchTerm: string;
  sortOption: SortOption;
  sortOrder: SortOrder | null;
  inActions?: boolean;
  /** Where no filter can be seen or changed, none applies. */
  isFilterOffered: boolean;
};

const NO_FILTER = {};

/** The search with the filter that the customer has applied. */
export function useSearchResultsScreenData({
  searchTerm,
  sortOption,
  sortOrder,
  inActions,
  isFilterOffered,
  ...tracking
}: SearchResultsScreenData) {
  const { activeFilter, activeIncludePreferenceFilter } = useProductFilterContext();
  const isFiltered =
    isFilterOffered && Object.values(activeFilter).some((value) => value !== undefined);
  return useDKMInfiniteProductSearch({
    variables: {
      searchTerm,
      sortOption,
      sortOrder,
      includePreferenceFilter: isFilterOffered && activeIncludePreferenceFilter,
      filter: isFiltered ? activeFilter : NO_FILTER,
      inActions,
    },
    tracking,
  });
}
