/** @jest-environment node */
import type { ShoppingListItem } from '@/features/lists';
import { mapItemsForPromotion } from './mapItemsForPromotion';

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

test.each([
  ['two kilograms', apples('Kilogram', 2), 5],
  ['three apples, which weigh 600 g', apples('Piece', 3), 1.5],
])('what is sold by weight costs its weight: %s', (_, item, totalPrice) => {
  const [line] = mapItemsForPromotion([item]);
  expect(line!.totalPrice).toBeCloseTo(totalPrice);
});
