/** @jest-environment node */
import { chunk, isEmptyArray, isNonEmptyArray, sortBy } from './lists';

test('only a list can be an empty list', () => {
  expect([undefined, '', {}, [], [1]].map(isEmptyArray)).toEqual([
    false,
    false,
    false,
    true,
    false,
  ]);
  // Only the length counts, not what the items are.
  expect(isNonEmptyArray([undefined])).toBe(true);
});

// Covers an exact division, a remainder (5 items by 2 leave a slice of one) and a size beyond the
// length, which gives a single slice.
test.each([
  [
    [1, 2, 3, 4],
    2,
    [
      [1, 2],
      [3, 4],
    ],
  ],
  [[1, 2, 3, 4, 5], 2, [[1, 2], [3, 4], [5]]],
  [[1, 2, 3], 5, [[1, 2, 3]]],
  [
    [1, 2, 3, 4, 5, 6],
    3,
    [
      [1, 2, 3],
      [4, 5, 6],
    ],
  ],
])('%p in slices of %p', (list, size, slices) => {
  expect(chunk(list, size)).toEqual(slices);
});

test('an empty list stays the same list, and a size of 0 is refused', () => {
  const empty: number[] = [];
  expect(chunk(empty, 3)).toBe(empty);
  // The list needs an item here, because an empty one is returned before the size is looked at.
  expect(() => chunk([1], 0)).toThrow(RangeError);
});

test('sorting leaves the given list alone', () => {
  const list = [3, 1, 2];
  expect(sortBy(list, (a, b) => a - b)).toEqual([1, 2, 3]);
  expect(list).toEqual([3, 1, 2]);
});
