import { APIError } from '@/app/cache/APIError';
import { getNextPageParam } from '@/app/cache/getNextPageParam';
import { DEFAULT_PAGE_SIZE } from '@/app/configuration/appConstants';

type PageInfo = { total: number; page: number };

/** What the lists of receipts and of warranties have in common: 25 at a time, and a failure is told. */
export const MANUAL_PAGES = {
  variables: { limit: DEFAULT_PAGE_SIZE },
  initialPageParam: undefined,
  meta: { error: new APIError({ withUserFeedback: true }) },
};

export function getNextPage(info: PageInfo | undefined): { page: number } | undefined {
  const next = getNextPageParam(info?.total, DEFAULT_PAGE_SIZE, info?.page);
  return next && { page: next.page };
}
