/*
 * Checks the kind of a row and whether its item has a price side by side, because the two don't go
 * together: an item that is ticked off or sold out still has a price, while a product with the
 * amount 0 has none.
 */
import type { ShoppingListItem } from '../../domain/listTypes';
import { getPricedProducts } from '../price/pricedProducts';
import { getRowKind } from './rowKind';

const known = { commercialArticleNumber: 'c7', isAvailable: true };
/**
 * `more` is spread last, so a case names only what differs, and `data: null` replaces the known
 * data as a whole.
 */
const product = (more: object) => ({
  product: { technicalArticleNumber: '7', quantity: 2, unitCode: 'Piece', data: known, ...more },
});

test.each([
  ['a product', product({}), 'product', 1],
  ['one that is ticked off', { ...product({}), completedAt: '2026-01-01' }, 'checked', 1],
  ['one that is sold out', product({ data: { ...known, isAvailable: false } }), 'unavailable', 1],
  [
    'one for which no store was asked',
    product({ data: { ...known, isAvailable: null } }),
    'product',
    1,
  ],
  ['one that the store has never heard of', product({ data: null }), 'unavailable', 0],
  ['no amount of it', product({ quantity: 0 }), 'product', 0],
  ["the customer's own words", product({ technicalArticleNumber: '', data: null }), 'text', 0],
  ['old words', { product: null }, 'text', 0],
])('how a row shows %s, and whether it has a price', (_name, item, kind, priced) => {
  expect(getRowKind(item as unknown as ShoppingListItem)).toBe(kind);
  expect(getPricedProducts([item as unknown as ShoppingListItem])).toHaveLength(priced);
});
