import type { GetPektoBasketQuery } from '@/api/schema';
import { OrderUnit } from '@/api/schema/enums';
import { layAmount } from './layOverBasket';

const line = (productId: string, promotionId: string) => ({
  productId,
  quantity: 1,
  orderUnit: OrderUnit.Piece,
  missedPromotions: [{ promotionId, requiredQuantity: 2 }],
});
const items = [line('milk', 'dairy'), line('butter', 'dairy'), line('bread', 'bakery')];
const basket = { pektoBasket: { items } } as unknown as GetPektoBasketQuery;

test.each([
  [3, [null, null, 2]],
  [0, [null, 2]],
  [1, [2, 2, 2]],
])(
  'with %i of a product, only the server knows what its offer still misses',
  (quantity, missing) => {
    const amount = { productId: 'milk', quantity, orderUnit: OrderUnit.Piece };
    const { pektoBasket } = layAmount(basket, amount, true);
    expect(
      pektoBasket!.items!.map(({ missedPromotions }) => missedPromotions![0]!.requiredQuantity),
    ).toEqual(missing);
  },
);
