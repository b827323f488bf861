import { useQuery, type UseQueryOptions, type UseQueryResult } from '@tanstack/react-query';
import { type Condition, isYes } from './answer';
import { useNoteRead } from './readAnswers';
import { tellWhatIsMissing } from './tellWhatIsMissing';
import { useUnhurried } from './useUnhurried';
import type { QueryKeyFor } from './queryKeys';
import { type GetHeaders, type OperationDocument, useRequest } from './useRequest';

export type CreateQueryOptions<Data, Variables, Selected = Data> = Omit<
  UseQueryOptions<Data, Error, Selected>,
  'enabled' | 'queryKey' | 'queryFn'
> & {
  document: OperationDocument<Data, Variables>;
  variables?: Variables;
  queryKey: QueryKeyFor<NoInfer<Data>> | ((variables?: Variables) => QueryKeyFor<NoInfer<Data>>);
  getHeaders?: GetHeaders;
  /** While it isn't known whether to ask, the query counts as loading; as failed when that can't be found out. */
  enabled?: Condition;
};

/** Reads from the server through the cache. */
export function useCreateQuery<Data, Variables extends object, Selected = Data>({
  document,
  variables,
  queryKey,
  getHeaders,
  enabled = true,
  ...options
}: CreateQueryOptions<Data, Variables, Selected>): UseQueryResult<Selected> {
  const request = useRequest(document, getHeaders);
  const key = typeof queryKey === 'function' ? queryKey(variables) : queryKey;
  const queryHash = useNoteRead(key);
  const query = useQuery({
    ...options,
    enabled: isYes(enabled),
    queryKey: key,
    queryHash,
    queryFn: () => request(variables),
  });
  return useUnhurried(tellWhatIsMissing(query, enabled));
}
