import type { ShoppingListItem } from '../domain/listTypes';
import { addDifference, compare, summarize } from './summary';

const item = (id: string) =>
  ({
    id,
    // A capital is ticked off, a vowel has no picture.
    completedAt: id === id.toUpperCase() ? '2026-01-01T10:00:00Z' : null,
    product: 'aeiou'.includes(id) ? null : { data: { image: { thumbnail: `${id}.jpg` } } },
  }) as unknown as ShoppingListItem;

const items = (ids: string) => [...ids].map(item);

test.each([
  ['the first thing', '', 'b'],
  ['one more on top', 'bcdfgh', 'xbcdfgh'],
  ['a text', 'bcdfg', 'abcdfg'],
  ['the first goes, the sixth moves up', 'bcdfgh', 'cdfgh'],
  ['the last of a few goes', 'bcd', 'bc'],
  ['one that was ticked off goes', 'bCd', 'bd'],
  ['one beyond the pictures goes', 'bcdfghj', 'bcdfgh'],
  ['ticked off', 'bcdfgh', 'bCdfgh'],
  ['the tick is taken away', 'bCdfghj', 'bcdfghj'],
  ['the same picture twice', 'bbcdfg', 'bcdfg'],
  ['nothing that counts', 'bcd', 'bcd'],
])('the overview can follow without knowing the items: %s', (_name, before, after) => {
  const difference = compare(items(before), items(after));
  const overview = { ...summarize(items(before)), name: 'Week' };
  expect(addDifference(overview, difference)).toEqual({ ...summarize(items(after)), name: 'Week' });
});
