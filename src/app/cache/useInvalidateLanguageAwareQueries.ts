import { useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';
import { LANGUAGE_AWARE_QUERY_KEY } from './queryKeys';

/** For the moment after the app's language has changed: what is on screen is fetched again. */
export function useInvalidateLanguageAwareQueries() {
  const client = useQueryClient();
  return useCallback(
    () =>
      client.invalidateQueries({
        predicate: ({ queryKey }) => queryKey.includes(LANGUAGE_AWARE_QUERY_KEY),
      }),
    [client],
  );
}
