import type { UseQueryResult } from '@tanstack/react-query';

/** What is known of something at the server. Nobody gets at the value without having asked which of the four it is. */
export type Answer<Value> =
  /** On its way. */
  | { is: 'unknown' }
  /** It didn't come, and nothing is known from before. What waits for the connection comes with it by itself. */
  | { is: 'failed'; retry: () => unknown; isPaused?: boolean }
  /** There is nothing of the kind. */
  | { is: 'none' }
  | { is: 'some'; value: NonNullable<Value> };

type Query<Value> = Pick<UseQueryResult, 'isError' | 'isLoading' | 'isPaused'> & {
  data: Value | null | undefined;
  refetch: () => unknown;
};

/** What was known before stays, whatever a later request comes to. */
export function toAnswer<Value>({
  data,
  isError,
  isLoading,
  isPaused,
  refetch,
}: Query<Value>): Answer<Value> {
  if (data !== undefined) return isEmpty(data) ? { is: 'none' } : { is: 'some', value: data! };
  if (isPaused) return { is: 'failed', retry: refetch, isPaused };
  if (isError) return { is: 'failed', retry: refetch };
  return { is: isLoading ? 'unknown' : 'none' };
}

const isEmpty = (value: unknown) => value === null || (Array.isArray(value) && value.length === 0);

/** What follows from it, once it is there. */
export const mapAnswer = <Value, Made>(
  answer: Answer<Value>,
  make: (value: NonNullable<Value>) => NonNullable<Made>,
): Answer<Made> => (answer.is === 'some' ? { is: 'some', value: make(answer.value) } : answer);

/** The same, where something follows from none as well. */
export const whenKnown = <Value, Made>(
  answer: Answer<Value>,
  make: (value: NonNullable<Value> | undefined) => NonNullable<Made>,
): Answer<Made> =>
  answer.is === 'none' ? { is: 'some', value: make(undefined) } : mapAnswer(answer, make);

/** What the app itself has or hasn't, such as an id in a link. An empty text names nothing. */
export const asAnswer = <Value>(value: Value): Answer<Value> =>
  isEmpty(value ?? null) || value === '' ? { is: 'none' } : { is: 'some', value: value! };

/** A condition that the app knows by itself, or that the server has to tell first. */
export type Condition = boolean | Answer<boolean>;

/** The server has said so. */
export const isYes = (condition: Condition): boolean =>
  condition === true ||
  (typeof condition === 'object' && condition.is === 'some' && condition.value);

/** The server has said that it isn't so. */
export const isNo = (condition: Condition): boolean =>
  condition === false ||
  (typeof condition === 'object' &&
    (condition.is === 'none' || (condition.is === 'some' && !condition.value)));

/** Yes when all are. One no is enough for a no; else what isn't known stands in the way, with the retry of what has failed. */
export function allOf(...conditions: readonly Condition[]): Answer<boolean> {
  if (conditions.some(isNo)) return { is: 'some', value: false };
  const open = conditions.filter((condition) => typeof condition === 'object' && !isYes(condition));
  const failed = open.find((condition) => (condition as Answer<boolean>).is === 'failed');
  return (failed ?? open[0] ?? { is: 'some', value: true }) as Answer<boolean>;
}
