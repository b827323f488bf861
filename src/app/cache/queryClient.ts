import { QueryCache, QueryClient } from '@tanstack/react-query';
import { TIME_ONE_DAY, TIME_ONE_MINUTE } from '@/app/configuration/appConstants';
import { initialize } from './connectSignals';
import { handleQueryError } from './handleQueryError';

initialize();

export const queryCache = new QueryCache({ onError: handleQueryError });

/** The one cache of what the server knows, for code outside screens. Screens use the query hooks. */
export const UNSAFE_QUERY_CLIENT_REF = new QueryClient({
  queryCache,
  defaultOptions: {
    queries: { gcTime: TIME_ONE_DAY, staleTime: TIME_ONE_MINUTE, retry: false },
    // Offline a payment or an order fails at once: nobody expects it hours later. What may wait is a change.
    mutations: { retry: false, networkMode: 'always' },
  },
});
