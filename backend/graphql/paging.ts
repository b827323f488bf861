/** A page of a list, counted from 1, in the form of every connection. */
export function paged<T, Node>(
  items: readonly T[],
  { page, limit }: { page?: number | null; limit?: number | null },
  answer: (item: T) => Node,
  defaultLimit = 25,
) {
  const size = Math.min(Math.max(1, limit ?? defaultLimit), 4000);
  const number = Math.max(1, page ?? 1);
  return {
    nodes: items.slice((number - 1) * size, number * size).map(answer),
    pageInfo: { page: number, size, total: items.length },
  };
}
