import { type Query, QueryCache } from '@tanstack/react-query';
import { TIME_ONE_DAY, TIME_ONE_MINUTE } from '@/app/configuration/appConstants';
import { initialize } from './connectSignals';
import { freshInThisRun } from './freshInThisRun';
import { handleQueryError } from './handleQueryError';
import { AppQueryClient, isAskedForAgain } from './outdatedAnswers';

initialize();

export const queryCache = new QueryCache({
  onError(failure, query) {
    if (!isAskedForAgain(failure, query)) handleQueryError(failure, query);
  },
});

const STARTED_AT = Date.now();
/** In milliseconds. A reader that is back so soon was hidden while we waited, and nobody has opened it anew. */
const JUST_NOW = 5_000;

/**
 * What has never come is asked for again by the customer. A screen that shows a loader in place of the readers of the
 * same query would otherwise ask for ever: each failure brings them back.
 */
const mayAskOnMount = ({ state }: Pick<Query, 'state'>) =>
  state.status !== 'error' ||
  state.data !== undefined ||
  state.errorUpdatedAt < STARTED_AT ||
  Date.now() - state.errorUpdatedAt > JUST_NOW;

/** The one cache of what the server knows, for code outside screens. Screens use the query hooks. */
export const UNSAFE_QUERY_CLIENT_REF = new AppQueryClient({
  queryCache,
  defaultOptions: {
    queries: {
      gcTime: TIME_ONE_DAY,
      staleTime: freshInThisRun(TIME_ONE_MINUTE),
      retry: false,
      retryOnMount: mayAskOnMount,
      refetchOnMount: mayAskOnMount,
    },
    // Offline a payment or an order fails at once: nobody expects it hours later. What may wait is a change.
    mutations: { retry: false, networkMode: 'always' },
  },
});
