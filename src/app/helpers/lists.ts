/** One stable default for lists that may be missing, so that nothing draws again. Nobody adds to it. */
export const EMPTY_ARRAY: never[] = [];

export const isEmptyArray = (value: unknown): value is [] =>
  Array.isArray(value) && value.length === 0;

export const isNonEmptyArray = <Item>(
  value: readonly Item[] | null | undefined | unknown,
): value is [Item, ...Item[]] => Array.isArray(value) && value.length > 0;

export const sortBy = <Item>(
  list: readonly Item[],
  compare: (first: Item, second: Item) => number,
): Item[] => list.toSorted(compare);

/** Cuts a list into consecutive slices; the last one holds what remains. */
export function chunk<Item>(list: Item[], size: number): Item[][] {
  // The same empty list comes back, so that an empty answer keeps its identity.
  if (list.length === 0) return list as unknown as Item[][];
  if (!Number.isInteger(size) || size < 1) {
    throw new RangeError(`A slice holds a whole number of items from 1 on, not ${size}`);
  }
  return Array.from({ length: Math.ceil(list.length / size) }, (_, index) =>
    list.slice(index * size, (index + 1) * size),
  );
}
