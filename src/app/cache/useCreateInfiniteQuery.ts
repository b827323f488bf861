import {
  type InfiniteData,
  type QueryKey,
  useInfiniteQuery,
  type UseInfiniteQueryOptions,
  type UseInfiniteQueryResult,
} from '@tanstack/react-query';
import { type Condition, isYes } from './answer';
import type { QueryKeyFor } from './queryKeys';
import { type QueryVariables, readVariables } from './queryVariables';
import { useNoteRead } from './readAnswers';
import { tellWhatIsMissing } from './tellWhatIsMissing';
import { type GetHeaders, type OperationDocument, useRequest } from './useRequest';
import { useUnhurried } from './useUnhurried';

export type CreateInfiniteQueryOptions<Data, Variables, Selected, PageParam> = Omit<
  UseInfiniteQueryOptions<Data, Error, Selected, QueryKey, PageParam>,
  'enabled' | 'queryKey'
> & {
  document: OperationDocument<Data, Variables>;
  variables?: QueryVariables<NoInfer<Variables>>;
  queryKey:
    | QueryKeyFor<InfiniteData<NoInfer<Data>>>
    | ((variables?: Variables) => QueryKeyFor<InfiniteData<NoInfer<Data>>>);
  getHeaders?: GetHeaders;
  enabled?: Condition;
};

/** Reads page by page. The members of the page parameter are laid over the variables. */
export function useCreateInfiniteQuery<
  Data,
  Variables extends object,
  Selected = InfiniteData<Data>,
  PageParam extends object | undefined = { page: number; size: number } | undefined,
>({
  document,
  variables,
  queryKey,
  getHeaders,
  enabled = true,
  ...options
}: CreateInfiniteQueryOptions<
  Data,
  Variables,
  Selected,
  PageParam
>): UseInfiniteQueryResult<Selected> {
  const request = useRequest(document, getHeaders);
  const { known, condition, ending } = readVariables(variables, enabled);
  const key = [...(typeof queryKey === 'function' ? queryKey(known) : queryKey), ...ending];
  const queryHash = useNoteRead(key);
  const query = useInfiniteQuery({
    // A caller may send its pages itself.
    queryFn: ({ pageParam }) => request({ ...known, ...(pageParam as PageParam) }),
    ...options,
    enabled: isYes(condition),
    queryKey: key,
    queryHash,
  });
  return useUnhurried(tellWhatIsMissing(query, condition));
}
