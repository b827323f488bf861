/*
 * Checks which chosen filters reach the subtitle of a facet, the plain list and the measurements.
 */
import { createFiltersToTrack, getFilterSubtitle, listFilters } from './recipeFilters';

const NAMES = [
  { id: 'pasta', label: 'Pasta' },
  { id: 'fish', label: 'Fish' },
];
/**
 * 'nameless' is offered here but missing from NAMES: a subtitle skips it, while listFilters still
 * counts it.
 */
const DISHES = {
  id: 'dish',
  label: 'Dish',
  entry: ['pasta', 'fish', 'nameless'].map((id) => ({ id, count: 1 })),
};

test.each([
  ['in the order of choosing', { dish: ['nameless', 'fish', 'pasta'] }, 3, 'Fish, Pasta'],
  ['without those no longer offered', { dish: ['soup', 'pasta'] }, 2, 'Pasta'],
  ['of this facet alone', { course: ['fish'], dish: [] }, 1, ''],
  ['of none', {}, 0, ''],
])('the names below a facet stand %s', (_case, filters, count, subtitle) => {
  expect(getFilterSubtitle(DISHES, filters, NAMES)).toBe(subtitle);
  expect(listFilters(filters)).toHaveLength(count);
});

test('measurements hear of filters that the answer offers, nameless ones too', () => {
  // No facet 'course' is handed over and 'soup' isn't among the entries of the dish, so 'main' and
  // 'soup' both drop out.
  const filters = { course: ['main'], dish: ['nameless', 'soup', 'fish'] };
  expect(createFiltersToTrack(filters, NAMES, [DISHES])).toEqual([
    { name: '', category: 'Dish' },
    { name: 'Fish', category: 'Dish' },
  ]);
});
