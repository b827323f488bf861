import { useQuery, type UseQueryOptions, type UseQueryResult } from '@tanstack/react-query';
import { useNoteRead } from './readAnswers';
import { useUnhurried } from './useUnhurried';
import type { QueryKeyFor } from './queryKeys';
import { type GetHeaders, type OperationDocument, useRequest } from './useRequest';

export type CreateQueryOptions<Data, Variables, Selected = Data> = Omit<
  UseQueryOptions<Data, Error, Selected>,
  'queryKey' | 'queryFn'
> & {
  document: OperationDocument<Data, Variables>;
  variables?: Variables;
  queryKey: QueryKeyFor<NoInfer<Data>> | ((variables?: Variables) => QueryKeyFor<NoInfer<Data>>);
  getHeaders?: GetHeaders;
};

/** Reads from the server through the cache. */
export function useCreateQuery<Data, Variables extends object, Selected = Data>({
  document,
  variables,
  queryKey,
  getHeaders,
  ...options
}: CreateQueryOptions<Data, Variables, Selected>): UseQueryResult<Selected> {
  const request = useRequest(document, getHeaders);
  const key = typeof queryKey === 'function' ? queryKey(variables) : queryKey;
  const queryHash = useNoteRead(key);
  return useUnhurried(
    useQuery({
      ...options,
      queryKey: key,
      queryHash,
      queryFn: () => request(variables),
    }),
  );
}
