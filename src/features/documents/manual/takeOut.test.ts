/** @jest-environment node */
import type { InfiniteData } from '@tanstack/react-query';
import { takeOut } from './takeOut';

type Page = { receipts: { nodes: { id: string }[]; total: number } | null };
/**
 * The total is 3 whatever ids are given, so the expected pages also show that takeOut leaves it as
 * it was.
 */
const page = (...ids: string[]): Page => ({
  receipts: { nodes: ids.map((id) => ({ id })), total: 3 },
});

test('a removed receipt leaves its page, and the others alone', () => {
  const data: InfiniteData<Page> = { pages: [page('a', 'b'), page('c')], pageParams: [1, 2] };
  const shown = takeOut(data, 'receipts', 'a');
  expect(shown).toEqual({ pages: [page('b'), page('c')], pageParams: [1, 2] });
  // toEqual would accept a copy; toBe demands that the untouched page is the very same object.
  expect(shown.pages[1]).toBe(data.pages[1]);
  // Answers that know of it already are left as they are.
  expect(takeOut(shown, 'receipts', 'a')).toBe(shown);
});
