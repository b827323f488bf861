/** @jest-environment node */
import { OrderUnit, PromotionLimitUnit, PromotionType, Unit } from '@/api/schema/enums';
import { makePromotion } from './testPromotion';
import { mapProductPromotionsToTrackedPromotions } from './trackedPromotions';

// With 2 by weight, the second price (from 3 pieces) isn't reached, but the discount from 1.5 is.
// The id of the price line is left open, since the product doesn't give one.
test('analytics reads promotions in English, and whether they apply', () => {
  const product = {
    id: '1',
    price2: { price: 1.49, unit: Unit.Piece, minQuantity: 3 },
    promotions: [
      makePromotion({
        promotionValue: '€ 1,00',
        minQuantity: 1.5,
        promotionUnit: PromotionLimitUnit.Weight,
        promotionType: PromotionType.FlatDiscount,
      }),
    ],
  };
  expect(mapProductPromotionsToTrackedPromotions(product, OrderUnit.Weight, 2)).toEqual([
    {
      id: expect.any(String),
      name: '€\u00a01,49 from 3 Unit',
      value: '€\u00a01,49',
      type: 'quantity',
      status: 'not applied',
    },
    {
      id: '1',
      name: '-€ 1,00 from 1,5 Weight',
      value: '€ 1,00',
      type: 'FLAT_DISCOUNT',
      status: 'applied',
    },
  ]);
  // Five pieces would reach the second price from 3, yet without promotions nothing is tracked:
  // that check comes before any lines are made.
  expect(
    mapProductPromotionsToTrackedPromotions({ ...product, promotions: [] }, OrderUnit.Piece, 5),
  ).toBeUndefined();
});
