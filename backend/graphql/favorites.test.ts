/** @jest-environment node */
import { closeDatabase, openDatabase } from '../database.ts';
import { SEED_CUSTOMERS, type CustomerState } from '../world/customers.ts';
import { favoriteIds } from '../world/favorites.ts';
import { PRODUCTS } from '../world/products.ts';
import type { Context } from './context.ts';
import { favoriteResolvers } from './favorites.ts';

// The tests change the favourites of seeded customers, so the database is opened anew before each
// one.
beforeEach(() => openDatabase());
afterAll(closeDatabase);

const contextOf = (state: CustomerState) =>
  ({
    language: 'nl',
    origin: '',
    customer: SEED_CUSTOMERS.find((customer) => customer.state === state)!,
  }) as Context;

/**
 * Products that the customer has not liked yet, in the form that markProductAsFavorite takes.
 */
const unliked = (context: Context) => {
  const liked = favoriteIds.get(context.customer!.sub);
  return PRODUCTS.filter(({ technicalNumber }) => !liked.includes(technicalNumber)).map(
    ({ technicalNumber }) => ({ technicalArticleNumber: technicalNumber }),
  );
};

test('a heart leaves the products of all collections where they are', () => {
  const context = contextOf('manyLists');
  const inCollections = () =>
    favoriteResolvers
      .favoriteCollections({}, context)
      .nodes.map(({ technicalArticleNumbers }) => technicalArticleNumbers);
  const before = inCollections();
  favoriteResolvers.markProductAsFavorite(unliked(context)[0]!, context);
  expect(inCollections()).toEqual(before);
  // Pins the sizes in the seed data, including the empty collection, so that the comparison above
  // can't pass on empty lists alone.
  expect(before.map(({ length }) => length)).toEqual([4, 3, 40, 23, 12, 8, 5, 1, 0]);
});

test('the last favourite fits, the next is refused', () => {
  // Works only while this seeded customer is exactly one short of MOST_FAVORITES: the first new
  // product fits, the second throws.
  const context = contextOf('manyFavorites');
  const [last, next] = unliked(context);
  favoriteResolvers.markProductAsFavorite(last!, context);
  expect(() => favoriteResolvers.markProductAsFavorite(next!, context)).toThrow('Unprocessable');
  // What is liked already can be liked again.
  favoriteResolvers.markProductAsFavorite(last!, context);
});
