import type { Query } from '@tanstack/react-query';
import { traceRequestError } from '@/app/server/traceRequestError';
import { useStore } from '@/app/store/useStore';
import { APIError } from './APIError';

/** Every failed query comes here; its `APIError` decides who hears of it. */
export function handleQueryError(failure: unknown, query: Query<unknown, unknown>): void {
  const descriptor = query.meta?.error;
  if (!(descriptor instanceof APIError) || descriptor.shouldIgnoreError(failure)) return;

  if (!descriptor.withUserFeedback) {
    traceRequestError(failure);
    return;
  }
  const { message, tracking } = descriptor;
  useStore.getState().setUserError({
    error: failure,
    // A second failure comes here as well, so this one needs no further care.
    retryAction: () => void query.fetch().catch(() => undefined),
    ...(message && { message }),
    ...(tracking && { tracking }),
  });
}
