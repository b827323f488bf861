import { useQuery, type UseQueryOptions, type UseQueryResult } from '@tanstack/react-query';
import { type Condition, isYes } from './answer';
import { untilSent } from './changes/wiring';
import { type QueryVariables, readVariables } from './queryVariables';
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
  variables?: QueryVariables<NoInfer<Variables>>;
  queryKey: QueryKeyFor<NoInfer<Data>> | ((variables?: Variables) => QueryKeyFor<NoInfer<Data>>);
  getHeaders?: GetHeaders;
  /** While it isn't known whether to ask, the query counts as loading; as failed when that can't be found out. */
  enabled?: Condition;
  /** An id. The server hears of what was changed about it before it is asked. */
  madeFrom?: string;
};

/** Reads from the server through the cache. */
export function useCreateQuery<Data, Variables extends object, Selected = Data>({
  document,
  variables,
  queryKey,
  getHeaders,
  enabled = true,
  madeFrom,
  ...options
}: CreateQueryOptions<Data, Variables, Selected>): UseQueryResult<Selected> {
  const request = useRequest(document, getHeaders);
  const { known, condition, ending } = readVariables(variables, enabled);
  const key = [...(typeof queryKey === 'function' ? queryKey(known) : queryKey), ...ending];
  const queryHash = useNoteRead(key);
  const query = useQuery({
    ...options,
    enabled: isYes(condition),
    queryKey: key,
    queryHash,
    async queryFn() {
      if (madeFrom) await untilSent(madeFrom);
      return request(known);
    },
  });
  return useUnhurried(tellWhatIsMissing(query, condition));
}
