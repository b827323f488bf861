import { useEffect, useEffectEvent } from 'react';
import { Analytics } from '@/identity/analytics/analytics';

/** How a search came about. */
export type SearchTracking = {
  searchMethod: string;
  searchSuggestion?: string;
  searchTermUnaltered?: string;
};

type TrackedSearch = {
  searchTerm: string;
  total: number;
  /** Each change of them is reported. */
  pages: readonly unknown[] | undefined;
  tracking: SearchTracking;
  enabled?: boolean;
};

export function useTrackProductSearch({ pages, enabled = true, ...search }: TrackedSearch) {
  const track = useEffectEvent(() => {
    const { searchMethod, searchSuggestion, searchTermUnaltered } = search.tracking;
    Analytics.trackEvent({
      event_name: 'search',
      search_category: 'product',
      search_results: search.total,
      search_term: search.searchTerm,
      search_method: searchMethod,
      search_term_unaltered: searchTermUnaltered || search.searchTerm,
      ...(searchSuggestion && { search_suggestion: searchSuggestion }),
    });
  });
  useEffect(() => {
    if (pages && enabled) track();
  }, [pages, enabled]);
}
