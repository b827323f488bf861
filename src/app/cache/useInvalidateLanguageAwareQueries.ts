import { type Query, useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';
import { LANGUAGE_AWARE_QUERY_KEY } from './queryKeys';

const languageAware = {
  predicate: ({ queryKey }: Query) => queryKey.includes(LANGUAGE_AWARE_QUERY_KEY),
};

/** For the moment after the app's language has changed: what is on screen is fetched again. */
export function useInvalidateLanguageAwareQueries() {
  const client = useQueryClient();
  return useCallback(async () => {
    // A first answer that is still on its way would count as the new one.
    await client.cancelQueries(languageAware);
    await client.invalidateQueries(languageAware);
  }, [client]);
}
