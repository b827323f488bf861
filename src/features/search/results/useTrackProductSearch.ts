import { useEffect, useEffectEvent, useRef } from 'react';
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
  /** Only the first answer is reported, however often the customer sorts and narrows it. */
  isOnce?: boolean;
};

export function useTrackProductSearch({
  pages,
  enabled = true,
  isOnce = false,
  ...search
}: TrackedSearch) {
  const isReported = useRef(false);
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
    if (!pages || !enabled || (isOnce && isReported.current)) return;
    isReported.current = true;
    track();
  }, [pages, enabled, isOnce]);
}
