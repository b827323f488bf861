/** @jest-environment node */
import { toggleFilter } from './filterStore';

/**
 * The brands are out of alphabetical order on purpose of the check: toEqual compares order, so
 * sorting them would fail.
 */
const CHOSEN = { brands: ['B', 'A'], categories: ['1'] };

// The cases share CHOSEN, so they also rely on toggleFilter leaving its input unchanged.
test.each([
  ['a brand joins', 'brands', 'C', { brands: ['B', 'A', 'C'], categories: ['1'] }],
  ['a brand leaves', 'brands', 'B', { brands: ['A'], categories: ['1'] }],
  ['another category has other brands', 'categories', '2', { brands: [], categories: ['1', '2'] }],
] as const)('%s', (_, type, value, expected) => {
  expect(toggleFilter(CHOSEN, type, value)).toEqual(expected);
});
