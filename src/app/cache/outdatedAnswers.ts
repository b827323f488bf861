import { type InvalidateQueryFilters, type Query, QueryClient } from '@tanstack/react-query';
import { judge } from './changes/judge';

/** In milliseconds, before it is asked for once more. */
const PAUSES = [1_000, 2_000, 4_000];

/** Answers that a change has made untrue, while they are asked for once more. */
const outdated = new Set<object>();

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/**
 * `invalidateQueries` is the one way to say that answers no longer hold. What shows is asked for at once, everything else
 * when a screen opens it. Whoever awaits it goes on with the new answer.
 */
export class AppQueryClient extends QueryClient {
  override invalidateQueries: QueryClient['invalidateQueries'] = async (filters, options) => {
    if (options?.cancelRefetch !== false) this.giveUpReading(filters);
    const failures = new Map(
      this.getQueryCache()
        .findAll(filters)
        .map((query) => [query, query.state.errorUpdateCount]),
    );
    // A refused request would leave the old answer on the screen, and the customer would look in vain for what was saved.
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

  /** What was restored from the storage has no way to ask yet. A failure would keep the next screen from asking. */
  override refetchQueries: QueryClient['refetchQueries'] = (filters, options) =>
    super.refetchQueries(
      {
        ...filters,
        predicate: (query) => canAsk(query) && (filters?.predicate?.(query as never) ?? true),
      },
      options,
    );

  /** An answer from before would come after this, and count as the new one. */
  private giveUpReading<Key extends readonly unknown[]>(filters?: InvalidateQueryFilters<Key>) {
    for (const query of this.getQueryCache().findAll(filters)) {
      if (query.state.fetchStatus === 'idle') continue;
      // The new request takes the place of the old one, and no reader sees that there was none in between.
      if (!query.isActive()) void query.cancel({ revert: true });
      else if (filters?.refetchType !== 'none') void query.cancel({ silent: true });
    }
  }
}

const canAsk = ({ options, observers }: Query) =>
  [options, ...observers.map((observer) => observer.options)].some(({ queryFn }) => queryFn);

/** Whether a failure needs no telling yet, because the answer is asked for once more. */
export const isAskedForAgain = (failure: unknown, query: Query<unknown, unknown>) =>
  outdated.has(query) &&
  query.state.data !== undefined &&
  query.isActive() &&
  judge(failure) === 'unanswered';
