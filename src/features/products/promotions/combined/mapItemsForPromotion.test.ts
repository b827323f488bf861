/** @jest-environment node */
import { PromotionLimitUnit } from '@/api/schema/enums';
import type { ShoppingListItem } from '@/features/lists';
import { getPromotionProgress } from '../../domain/promotionProgress';
import { mapItemsForPromotion } from './mapItemsForPromotion';

/**
 * One apple weighs 0.2 kg and a kilogram costs 2.50. The cast is needed because just the fields
 * used by the mapping are filled in.
 */
const apples = (unitCode: 'Piece' | 'Kilogram', quantity: number) =>
  ({
    product: {
      technicalArticleNumber: 'apple',
      quantity,
      unitCode,
      orderUnit: unitCode === 'Piece' ? 'Piece' : 'Weight',
      data: { weightConversionFactor: 0.2, price: { unitPrice: 2.5, unit: 'Kilogram' } },
    },
  }) as unknown as ShoppingListItem;

// Two kilograms cost 2 × 2.5 = 5; three pieces cost 3 × 0.2 × 2.5 = 1.5.
test.each([
  ['two kilograms', apples('Kilogram', 2), 5],
  ['three apples, which weigh 600 g', apples('Piece', 3), 1.5],
])('what is sold by weight costs its weight: %s', (_, item, totalPrice) => {
  const [line] = mapItemsForPromotion([item]);
  // Compared approximately, since multiplying by 0.2 can leave a rounding error.
  expect(line!.totalPrice).toBeCloseTo(totalPrice);
});

// The null weight becomes a factor of 0, so three pieces add 0 kg and the whole minimum of 1 is
// still left.
test('pieces of which nobody knows the weight don’t count as kilograms', () => {
  const product = { technicalArticleNumber: 'apple', quantity: 3, orderUnit: 'Piece' };
  const item = { product: { ...product, data: { weightConversionFactor: null } } };
  const lines = mapItemsForPromotion([item as unknown as ShoppingListItem]);
  const promotion = { productIds: ['apple'], minQuantity: 1, unit: PromotionLimitUnit.Weight };
  expect(getPromotionProgress(lines, promotion)).toEqual({ quantity: 0, amountLeft: 1 });
});
