import { getFirstErrorExtensions, isClientError } from '@/app/server/clientError';
import type { Verdict } from './change';

/** Signed out meanwhile, too slow, too early, too many. */
const LATER = [401, 408, 425, 429];

const GONE = 404;

/** For servers that answer well and say in the answer that they haven't done it. */
export class RefusedError extends Error {
  override name = 'RefusedError';
}

/** Only the server's own words refuse a change. A proxy's page, a dropped line or a busy server say nothing about it. */
export function judge(error: unknown, isRemoval = false): Verdict {
  if (error instanceof RefusedError) return 'refused';
  if (!isClientError(error)) return 'unanswered';
  const { type, status = error.response.status } = getFirstErrorExtensions(error) ?? {};
  const isOwnAnswer = Boolean(error.response.errors?.length);
  const isBotProtection = status === 403 && String(type ?? '').includes('protection');
  if (!isOwnAnswer || isBotProtection || status >= 500 || LATER.includes(status))
    return 'unanswered';
  return isRemoval && status === GONE ? 'accepted' : 'refused';
}
