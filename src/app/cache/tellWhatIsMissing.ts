import type { UseQueryResult } from '@tanstack/react-query';
import type { Condition } from './answer';

type Result = Pick<
  UseQueryResult,
  'data' | 'isError' | 'isLoading' | 'isLoadingError' | 'isPaused' | 'refetch'
>;

/**
 * The library calls a query neither loading nor failed when it waits for the connection, or for something else that has
 * to be known first. It would look like one that has nothing to show.
 */
export function tellWhatIsMissing<Query extends Result>(query: Query, condition: Condition): Query {
  const wait = typeof condition === 'object' ? condition : undefined;
  const isWaiting = wait?.is === 'unknown';
  const isMissing = () => query.data === undefined;
  const isKeptOff = () => (wait?.is === 'failed' || query.isPaused) && isMissing();
  const told: { [Field in keyof Result]?: () => Result[Field] } = {
    isLoading: () => query.isLoading || (isWaiting && isMissing()),
    isError: () => query.isError || isKeptOff(),
    isLoadingError: () => query.isLoadingError || isKeptOff(),
    refetch: () => (wait?.is === 'failed' ? (wait.retry as Result['refetch']) : query.refetch),
  };
  // Readers are drawn again for the members that they read, so nothing may be read before they do.
  return new Proxy(query, {
    get: (target, field) =>
      field in told ? told[field as keyof Result]!() : Reflect.get(target, field),
  });
}
