import type { Query } from '@tanstack/react-query';
import { traceRequestError } from '@/app/server/traceRequestError';
import { useStore } from '@/app/store/useStore';
import { APIError } from './APIError';

/** Every failed query comes here; the `APIError`s of its readers decide who hears of it. */
export function handleQueryError(failure: unknown, query: Query<unknown, unknown>): void {
  // The query's own `meta` is that of its last reader, and a quiet one silences nobody.
  const descriptors = [query.meta, ...query.observers.map(({ options }) => options.meta)]
    .map((meta) => meta?.error)
    .filter((each) => each instanceof APIError)
    .filter((each) => !each.shouldIgnoreError(failure));
  if (descriptors.length === 0) return;

  const told = descriptors.find(({ withUserFeedback }) => withUserFeedback);
  if (!told) {
    traceRequestError(failure);
    return;
  }
  const { message, tracking } = told;
  useStore.getState().setUserError({
    error: failure,
    // A second failure comes here as well, so this one needs no further care.
    retryAction: () => void query.fetch().catch(() => undefined),
    ...(message && { message }),
    ...(tracking && { tracking }),
  });
}
