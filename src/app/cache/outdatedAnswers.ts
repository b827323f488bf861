import { type Query, QueryClient } from '@tanstack/react-query';
import { judge } from './changes/judge';

/** In milliseconds, before it is asked for once more. */
const PAUSES = [1_000, 2_000, 4_000];

/** Answers that a change has made untrue, while they are asked for once more. */
const outdated = new Set<object>();

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/**
 * Asks once more for an answer that no longer holds and still shows: a refused request would leave it on the screen, and
 * the customer would look in vain for what was just saved. Whoever awaits `invalidateQueries` goes on with the new answer.
 */
export class AppQueryClient extends QueryClient {
  override invalidateQueries: QueryClient['invalidateQueries'] = async (filters, options) => {
    const failures = new Map(
      this.getQueryCache()
        .findAll(filters)
        .map((query) => [query, query.state.errorUpdateCount]),
    );
    const hasFailed = (query: Query) =>
      query.state.status === 'error' &&
      query.state.errorUpdateCount > (failures.get(query) ?? Infinity) &&
      query.state.data !== undefined &&
      query.isActive() &&
      judge(query.state.error) === 'unanswered';

    for (const query of failures.keys()) outdated.add(query);
    await super.invalidateQueries(filters, options);
    for (const [turn, pause] of PAUSES.entries()) {
      const missing = [...failures.keys()].filter(hasFailed);
      if (missing.length === 0) break;
      await wait(pause);
      // The customer hears of the last failure.
      if (turn === PAUSES.length - 1) for (const query of missing) outdated.delete(query);
      await this.refetchQueries({ predicate: hasFailed }, { cancelRefetch: false });
    }
    for (const query of failures.keys()) outdated.delete(query);
  };
}

/** Whether a failure needs no telling yet, because the answer is asked for once more. */
export const isAskedForAgain = (failure: unknown, query: Query<unknown, unknown>) =>
  outdated.has(query) &&
  query.state.data !== undefined &&
  query.isActive() &&
  judge(failure) === 'unanswered';
