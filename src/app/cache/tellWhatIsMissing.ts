import type { UseQueryResult } from '@tanstack/react-query';
import type { Condition } from './answer';

type Result = Pick<
  UseQueryResult,
  'data' | 'isError' | 'isLoading' | 'isLoadingError' | 'isPaused' | 'isPending' | 'refetch'
>;

/**
 * The library calls a query neither loading nor failed while something else has to be known first, or while it waits for
 * the connection. It would look like one that has nothing to show, so it takes over the state of what stands in its way:
 * what has nothing yet and waits for the connection has failed.
 */
export function tellWhatIsMissing<Query extends Result>(query: Query, condition: Condition): Query {
  const wait = typeof condition === 'object' ? condition : undefined;
  const isMissing = () => query.data === undefined;
  const hasFailed = () =>
    wait?.is === 'failed' ? isMissing() : query.isPaused && query.isPending && isMissing();
  const told: { [Field in keyof Result]?: () => Result[Field] } = {
    isLoading: () => query.isLoading || (wait?.is === 'unknown' && isMissing()),
    isError: () => query.isError || hasFailed(),
    isLoadingError: () => query.isLoadingError || hasFailed(),
    isPending: () => query.isPending && !hasFailed(),
    isPaused: () => query.isPaused || (wait?.is === 'failed' && wait.isPaused === true),
    refetch: () => (wait?.is === 'failed' ? (wait.retry as Result['refetch']) : query.refetch),
  };
  // Readers are drawn again for the members that they read, so nothing may be read before they do.
  return new Proxy(query, {
    get: (target, field) =>
      field in told ? told[field as keyof Result]!() : Reflect.get(target, field),
  });
}
