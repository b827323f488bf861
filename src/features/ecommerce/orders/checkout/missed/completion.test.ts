import { OrderUnit, PektoArticlePriceUnit, PektoPromotionUnit } from '@/api/schema/enums';
import type { PektoBasketItem } from '@/features/ecommerce/basket';
import { getCompletion } from './completion';

const { Pack, Piece, Weight } = OrderUnit;
const { Kilogram } = PektoArticlePriceUnit;

type Line = Partial<PektoBasketItem>;
const makeLine = (fields: Line) =>
  ({
    productId: 'one',
    orderUnit: Piece,
    quantity: 2,
    conversionFactor: 1,
    basePrice: 3,
    totalPrice: 6,
    ...fields,
  }) as PektoBasketItem;

const misses = (
  minQuantity: number,
  requiredQuantity: number,
  promotionUnit: PektoPromotionUnit = PektoPromotionUnit.Piece,
): Line => ({
  missedPromotions: [{ promotionId: 'A1', minQuantity, requiredQuantity, promotionUnit }] as never,
});
const price2 = (minQuantity: number) => ({ missedPrice2: { minQuantity } }) as Line;

type Case = [name: string, fields: Line, completion: ReturnType<typeof getCompletion>];

test.each<Case>([
  [
    'packs count by their pieces',
    { orderUnit: Pack, conversionFactor: 6, ...misses(15, 3) },
    { orderUnit: Piece, quantity: 15, missing: 3 },
  ],
  [
    'ten euros of what costs three',
    misses(10, 4, PektoPromotionUnit.Amount),
    { orderUnit: Piece, quantity: 4, missing: 2 },
  ],
  [
    'ten euros of what costs three, by weight',
    { orderUnit: Weight, ...misses(10, 4, PektoPromotionUnit.Amount) },
    { orderUnit: Weight, quantity: 3.4, missing: 1.4 },
  ],
  [
    'a kilo, when two pieces weigh 360 grams',
    { articlePriceUnit: Kilogram, ...misses(1, 0.64, PektoPromotionUnit.Weight) },
    { orderUnit: Piece, quantity: 6, missing: 4 },
  ],
  [
    'the second price is nearer',
    { ...price2(3), ...misses(5, 3) },
    { orderUnit: Piece, quantity: 3, missing: 1 },
  ],
  [
    'the promotion is nearer',
    { ...price2(6), ...misses(5, 3) },
    { orderUnit: Piece, quantity: 5, missing: 3 },
  ],
  [
    'the second price is reached, the promotion isn’t',
    { quantity: 3, ...price2(3), ...misses(5, 2) },
    { orderUnit: Piece, quantity: 5, missing: 2 },
  ],
  ['a discount already', { ...price2(3), appliedPromotionsTotalDiscount: 1 }, undefined],
  ['nothing to gain', { missedPromotions: [] }, undefined],
])('%s', (_name, fields, completion) => {
  const line = makeLine(fields);
  expect(getCompletion(line, [line])).toEqual(completion);
});

// The server counts 100 grams as five ninths of a pepper.
const both = misses(2, 0.444);
const cucumber = makeLine({ quantity: 1, ...both });
const pepper = makeLine({ productId: 'other', orderUnit: Weight, quantity: 0.1, ...both });

test.each([
  ['whole pieces', cucumber, { orderUnit: Piece, quantity: 2, missing: 1 }],
  ['tenths of a kilo', pepper, { orderUnit: Weight, quantity: 0.2, missing: 0.1 }],
])('what misses the same promotion counts along, in %s', (_name, line, completion) => {
  expect(getCompletion(line, [cucumber, pepper])).toEqual(completion);
});

test('what was added since the server has counted isn’t offered again', () => {
  const counted = [cucumber, pepper];
  const more = { ...cucumber, quantity: 2 };
  const shown = [more, pepper];
  expect(getCompletion(more, shown, counted)).toBeUndefined();
  expect(getCompletion(pepper, shown, counted)).toBeUndefined();
});
