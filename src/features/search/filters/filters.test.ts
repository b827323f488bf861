/*
 * Checks that one filter is both counted for the badge and reported for measurements as each
 * requires, and that facets are cut down, ordered and named. The first test runs each row through
 * countFilters and createFiltersToTrack, the second passes an answer through createValueFacets and
 * then getFacetName.
 */
import type { ProductSearchFilter } from '@/api/schema';
import { showLanguage } from '@/i18n/engine';
import { countFilters } from './countFilters';
import { createFiltersToTrack } from './createFiltersToTrack';
import { createValueFacets, getFacetName } from './facets';

/**
 * Category names are looked up here alone: '12' is reported as Dairy, while '12.3' finds no match
 * and drops out of the report, though it still counts as 1.
 */
const ROOTS = [{ id: '12', name: 'Dairy' }];

test.each<[string, ProductSearchFilter, boolean, number, string[]]>([
  ['nothing', { brands: undefined }, false, 0, []],
  ['preferences alone', {}, true, 1, ['Fit lifestyle preferences']],
  // The server hears of it, the customer doesn't.
  ['a switch turned off again', { isBio: false }, false, 0, ['isBio: false']],
  [
    'values in their order',
    { brands: ['Boni'], isBio: true, categories: ['12'] },
    false,
    3,
    ['brands: Boni', 'isBio: true', 'categories: Dairy'],
  ],
  ['a category further down', { categories: ['12.3'] }, false, 1, []],
])('%s is counted and reported', (_name, filter, includePreferenceFilter, count, reported) => {
  const chosen = { filter, includePreferenceFilter };
  expect(countFilters(chosen)).toBe(count);
  // The entry for preferences has no category, so it is compared by its name only.
  expect(
    createFiltersToTrack(chosen, ROOTS).map((entry) =>
      'category' in entry ? `${entry.category}: ${entry.name}` : entry.name,
    ),
  ).toEqual(reported);
});

const value = (name: string) => ({ name, value: name, count: 1, type: null });

test('facets without values are left out, and some speak the language of the app', async () => {
  await showLanguage('en');
  const facets = createValueFacets({
    nutriScore: [value('A')],
    lifestyles: [value('AlcoholFree'), value('Keto')],
    allergens: [value('Soy')],
    brands: [],
    categories: null,
    ecoScore: null,
    isBio: null,
  });
  // The expected order is that of FACETS, not of the input: nutriScore goes in first and comes out
  // last. An empty list and null are both left out.
  expect(
    facets.map((facet) => [
      facet.type,
      ...facet.children.map((child) => getFacetName(facet, child)),
    ]),
  ).toEqual([
    ['allergens', 'Soy'],
    ['lifestyles', 'Alcohol-free', 'Keto'],
    ['nutriScore', 'A'],
  ]);
});
