/** @jest-environment node */
import { openDatabase } from '../database.ts';
import { SEED_CUSTOMERS } from '../world/customers.ts';
import { MOST_ITEMS } from '../world/lists.ts';
import { fullName, PRODUCTS } from '../world/products.ts';
import type { Context } from './context.ts';
import { listItemResolvers } from './listItems.ts';
import { listSharingResolvers } from './listSharing.ts';
import { listResolvers } from './lists.ts';

/**
 * Just the parts of a context that these resolvers read, hence the cast. A name that isn't among
 * the seeded customers gives a context without a customer.
 */
const as = (name: string) =>
  ({
    customer: SEED_CUSTOMERS.find(({ firstName }) => firstName === name),
    origin: '',
    language: 'nl',
  }) as Context;
const emma = as('Emma');

// The tests write to the same seeded lists, so each one opens the database again.
beforeEach(() => openDatabase());

/**
 * An empty article number makes the item a text.
 */
const item = (id: string, technicalArticleNumber: string, quantity = 1) => ({
  id,
  description: id,
  createdAt: '2026-01-01T10:00:00Z',
  product: { technicalArticleNumber, quantity, unitCode: 'Piece' },
});

test('many items at once: products are added up, texts are not, and what nobody sells is left out', () => {
  // The first item on the list that has a product counted in pieces. The answer holds a copy of
  // that product, so its quantity is still the old one after the puts below.
  const [known] = listResolvers
    .list({ id: 'list-dkm' }, emma)
    .items({})
    .filter(({ product }) => product?.technicalArticleNumber && product.unitCode === 'Piece');
  const number = known!.product!.technicalArticleNumber;
  // One product that is on the list already, two texts, and a number that no product has.
  const put = () =>
    listItemResolvers.createOrUpdateListItems(
      {
        listId: 'list-dkm',
        items: [item('more', number, 2), item('salt', ''), item('pepper', ''), item('x', '999999')],
      },
      emma,
    );
  put();
  // Again, as from an app that didn't hear the answer.
  const { items, unprocessedItems } = put();
  // The item sent as "more" is missing here: it was added to the known one and goes by that id.
  expect(items.map(({ id }) => id)).toEqual(['salt', 'pepper', known!.id]);
  // Two more, not four, although put ran twice: the repeat adds nothing.
  expect(items.find(({ id }) => id === known!.id)!.product!.quantity).toBe(
    known!.product!.quantity + 2,
  );
  expect(unprocessedItems).toEqual([{ technicalArticleNumber: '999999' }]);
});

// By the second row two pieces count as 0.4 kg, which with 0.5 kg makes 0.9. At that weight half a
// kilo is 2.5 apples; the first row counts them as 3, and one more makes 4.
test.each([
  ['Kilogram', 0.5, 'Piece', 1, 4],
  ['Piece', 2, 'Kilogram', 0.5, 0.9],
])('apples in %s (%d) and in %s (%d) are added up', (first, some, second, more, sum) => {
  const apples = PRODUCTS.find((each) => fullName(each, 'nl') === 'Harvel Appel Jonagold 1 kg')!;
  const put = (id: string, quantity: number, unitCode: string) => {
    const { product, ...rest } = item(id, apples.technicalNumber, quantity);
    const items = [{ ...rest, product: { ...product, unitCode } }];
    return listItemResolvers.createOrUpdateListItems({ listId: 'list-party', items }, emma)
      .items[0];
  };
  put('some', some, first);
  // The sum is in the unit that was sent last.
  expect(put('more', more, second)?.product).toMatchObject({ quantity: sum, unitCode: second });
});

// Nobody has joined here, so it is the code alone that makes the list shared, and its removal that
// ends it.
test('a list is shared from its invitation on, until its owner ends that', () => {
  const isShared = () => listResolvers.list({ id: 'list-party' }, emma).isShared;
  expect(isShared()).toBe(false);
  listSharingResolvers.createListShareURL({ listId: 'list-party' }, emma);
  expect(isShared()).toBe(true);
  listSharingResolvers.removeListShare({ listId: 'list-party' }, emma);
  expect(isShared()).toBe(false);
});

/**
 * The limit is above the 30 lists that one customer has, so that a single page holds them all.
 */
const ask = (name: string) => listResolvers.lists({ limit: 50 }, as(name)).nodes;

test('the same question gets the same answer, and one customer has as much as there can be', () => {
  // JSON.stringify leaves out functions, so this compares the plain fields of each list and not
  // its items.
  const described = (name: string) => JSON.stringify(ask(name));
  expect(described('Emma')).toBe(described('Emma'));
  expect(ask('Sofie')).toHaveLength(30);
  expect(ask('Sofie').some(({ totalItems }) => totalItems === MOST_ITEMS)).toBe(true);
});

// Empty, only spaces, and one character more than the 32 allowed.
test.each(['', '  ', 'x'.repeat(33)])('a list cannot be called "%s"', (name) => {
  const list = { id: 'new', name, createdAt: '2026-01-01T10:00:00Z' };
  expect(() => listResolvers.createList(list, emma)).toThrow();
});
