import { useEffect } from 'react';
import { Analytics } from '@/identity/analytics/analytics';

const PAUSE = 1_000;

/** Reports a search once the customer has stopped typing and the list has followed. */
export function useSearchPickupPointAnalytics(searchTerm: string, total: number) {
  useEffect(() => {
    if (searchTerm === '') return undefined;
    const timer = setTimeout(
      () =>
        Analytics.trackEvent({
          event_name: 'search',
          search_category: 'pickup point',
          search_term: searchTerm,
          search_term_unaltered: searchTerm,
          search_results: total,
          search_method: 'user typed',
        }),
      PAUSE,
    );
    return () => clearTimeout(timer);
  }, [searchTerm, total]);
}
