/** @jest-environment node */
import { getPromotionProgress, type PromotionBasketItem } from './promotionProgress';

const line = (fields: Partial<PromotionBasketItem>): PromotionBasketItem => ({
  productId: 'milk',
  quantity: 3,
  conversionFactor: 1,
  totalPrice: 3,
  orderUnit: 'Piece',
  ...fields,
});

test.each([
  ['pieces', 'Unit', [line({}), line({ productId: 'other' })], 4, { quantity: 3, amountLeft: 1 }],
  [
    'packs',
    'Unit',
    [line({ orderUnit: 'Pack', conversionFactor: 6 })],
    20,
    { quantity: 18, amountLeft: 2 },
  ],
  [
    'weighed pieces',
    'Weight',
    [line({ conversionFactor: 0.25 })],
    1,
    { quantity: 0.75, amountLeft: 0.25 },
  ],
  [
    'kilograms',
    'Weight',
    [line({ orderUnit: 'Weight', quantity: 0.1 }), line({ orderUnit: 'Weight', quantity: 0.2 })],
    0.7,
    { quantity: 0.3, amountLeft: 0.4 },
  ],
  [
    'whole cents',
    'Amount',
    [line({ totalPrice: 3.333 }), line({ totalPrice: 3.333 })],
    10,
    { quantity: 6.66, amountLeft: 3.34 },
  ],
  ['what is beyond the goal', 'Unit', [line({ quantity: 9 })], 4, { quantity: 9, amountLeft: 0 }],
] as const)('counts %s', (_, unit, items, minQuantity, progress) => {
  expect(getPromotionProgress(items, { productIds: ['milk'], minQuantity, unit })).toEqual(
    progress,
  );
});
