import { OrderUnit, PektoPromotionUnit } from '@/api/schema/enums';
import type { PektoBasketItem } from '@/features/ecommerce/basket';
import { getCompletion, getPromoQuantityAndOrderUnitRequired } from './completion';

const { Pack, Piece, Weight } = OrderUnit;
const { Amount } = PektoPromotionUnit;

test.each([
  [Piece, { orderUnit: Piece, quantity: 4 }],
  [Weight, { orderUnit: Weight, quantity: 3.3 }],
])('ten euros of what costs three, by %s', (productOrderUnit, target) => {
  expect(
    getPromoQuantityAndOrderUnitRequired({
      productOrderUnit,
      promotionQuantity: 10,
      promotionUnit: Amount,
      unitPrice: 3,
    }),
  ).toEqual(target);
});

const fromPieces = (minQuantity: number) => [
  { promotionId: 'A1', minQuantity, promotionUnit: PektoPromotionUnit.Piece },
];
const line = { orderUnit: Piece, quantity: 2, conversionFactor: 1, basePrice: 3 };

test.each([
  [
    'packs count by their pieces',
    { orderUnit: Pack, conversionFactor: 6, missedPromotions: fromPieces(15) },
    { orderUnit: Piece, quantity: 15, missing: 3 },
  ],
  [
    'the second price is nearer',
    { missedPrice2: { minQuantity: 3 }, missedPromotions: fromPieces(5) },
    { orderUnit: Piece, quantity: 3, missing: 1 },
  ],
  [
    'the promotion is nearer',
    { missedPrice2: { minQuantity: 6 }, missedPromotions: fromPieces(5) },
    { orderUnit: Piece, quantity: 5, missing: 3 },
  ],
  [
    'the second price is reached, the promotion isn’t',
    { quantity: 3, missedPrice2: { minQuantity: 3 }, missedPromotions: fromPieces(5) },
    { orderUnit: Piece, quantity: 5, missing: 2 },
  ],
  ['more than enough', { quantity: 7, missedPromotions: fromPieces(5) }, undefined],
  [
    'a discount already',
    { missedPrice2: { minQuantity: 3 }, appliedPromotionsTotalDiscount: 1 },
    undefined,
  ],
  ['nothing to gain', { missedPromotions: [] }, undefined],
])('%s', (_name, fields, completion) => {
  expect(getCompletion({ ...line, ...fields } as unknown as PektoBasketItem, [])).toEqual(
    completion,
  );
});

test('what misses the same promotion counts along', () => {
  const [one, other, stranger] = ['one', 'other', 'stranger'].map((productId) => ({
    ...line,
    productId,
    missedPromotions: productId === 'stranger' ? null : fromPieces(5),
  })) as unknown as PektoBasketItem[];
  expect(getCompletion(one!, [one!, other!, stranger!])).toEqual({
    orderUnit: Piece,
    quantity: 3,
    missing: 1,
  });
});
