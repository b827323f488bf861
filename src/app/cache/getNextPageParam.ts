export type PageParam = { page: number; size: number };

/** Pages count from 1. */
export function getNextPageParam(
  total?: number | null,
  size?: number | null,
  page?: number | null,
): PageParam | undefined {
  if (!total || !size || !page || page >= Math.ceil(total / size)) return undefined;
  return { page: page + 1, size };
}
