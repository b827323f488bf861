import { useDKMProductSearchFacets } from './useDKMProductSearchFacets';
import { useProductFilterContext } from './useProductFilterContext';

/** The customer's search as it would be with the filter that is being edited. */
export function usePendingSearch(search: { searchTerm: string; inActions?: boolean }) {
  const { filter, includePreferenceFilter } = useProductFilterContext();
  return useDKMProductSearchFacets({
    searchTerm: search.searchTerm,
    inActions: search.inActions,
    filter,
    includePreferenceFilter,
  });
}
