/** @jest-environment node */
import { SHOPS, webProducts } from '../world/webShop.ts';
import type { Context } from './context.ts';
import { productResolvers } from './products.ts';
import { answerListing } from './storefrontListing.ts';

/**
 * Holds only what these resolvers read, hence the cast.
 */
const context = { language: 'en', origin: '' } as Context;

test.each([{}, { allergens: ['Milk'] }, { brands: ['Terravi'], isInAction: true }])(
  'the main brand: each value says how much it would leave, also in place of the chosen one: %j',
  (filter) => {
    // The change is spread last, so a value tried out replaces the chosen one of the same facet
    // and leaves the other filters in force.
    const search = (change: object) =>
      productResolvers.productSearch(
        {
          searchTerm: 'kaas',
          ensignCountryCodes: ['HarvelBelgium'],
          filter: { ...filter, ...change },
        },
        context,
      );
    // isBio is left out because the loop below needs lists of values with counts.
    const { isBio: _isBio, ...facets } = search({}).facets();
    // Even with a brand chosen, other brands must stay on offer.
    expect(facets.brands.length).toBeGreaterThan(1);
    for (const [facet, values] of Object.entries(facets))
      for (const { value, count } of values)
        expect({ value, count: search({ [facet]: [value] }).pageInfo.total }).toEqual({
          value,
          count,
        });
  },
);

test('the web shop: a second brand can join the chosen one', () => {
  const { catalogId } = SHOPS.REDUZ;
  const list = (brands: string[]) =>
    answerListing(
      webProducts(catalogId),
      {
        catalogId,
        filterBy: brands.map((entryValue) => ({ groupValue: 'manufacturer', entryValue })),
      },
      context,
    );
  const brandsOf = (brands: string[]) =>
    list(brands)
      .availableFilters()
      .find(({ value }) => value === 'manufacturer')!.entry;
  const [first, second] = brandsOf([]);
  // Choosing a brand must not alter the brands offered or their counts.
  expect(brandsOf([first!.value])).toEqual(brandsOf([]));
  // Two brands widen the result: with counts of 5 and 3, the list must hold 8 products.
  expect(list([first!.value, second!.value]).pageInfo.total).toBe(first!.count + second!.count);
});
