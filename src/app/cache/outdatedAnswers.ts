import { type Query, QueryClient } from '@tanstack/react-query';
import { noop } from '@/app/helpers/functions';
import { judge } from './changes/judge';

/** In milliseconds, before it is asked for once more. */
const PAUSES = [1_000, 3_000, 9_000];

/** Answers that a change has made untrue, with how often the new one was asked for in vain. */
const outdated = new WeakMap<object, number>();

/** Notes which answers no longer hold: a refused request must not leave them on the screen. */
export class AppQueryClient extends QueryClient {
  override invalidateQueries: QueryClient['invalidateQueries'] = (filters, options) => {
    for (const query of this.getQueryCache().findAll(filters)) outdated.set(query, 0);
    return super.invalidateQueries(filters, options);
  };
}

/**
 * Asks once more for an answer that is known to be untrue and still shows. Otherwise the customer would look in vain for
 * what was just saved. False when it is time to say that something is wrong.
 */
export function askForOutdated(failure: unknown, query: Query<unknown, unknown>): boolean {
  const tries = outdated.get(query);
  const pause = tries === undefined ? undefined : PAUSES[tries];
  const isShown = query.state.data !== undefined && query.isActive();
  if (tries === undefined || pause === undefined || !isShown || judge(failure) !== 'unanswered')
    return false;
  outdated.set(query, tries + 1);
  setTimeout(() => {
    if (query.isActive()) query.fetch().catch(noop);
  }, pause);
  return true;
}

export const noteAnswer = (query: object) => void outdated.delete(query);
