import { onlineManager } from '@tanstack/react-query';
import { OrderUnit } from '@/api/schema/enums';
import { openChangesOf, sendChangesWith } from '@/app/cache/changes/wiring';
import { pektoAddProductsToBasketDocument } from '@/features/ecommerce/basket';
import { addProducts } from './addProducts';

const basket = (amounts: Record<string, number>) =>
  ({
    pektoBasket: {
      items: Object.entries(amounts).map(([productId, quantity]) => ({
        productId,
        quantity,
        orderItemId: `line of ${productId}`,
      })),
    },
  }) as never;

test('after a lost answer the basket tells what it took', async () => {
  onlineManager.setOnline(true);
  openChangesOf('emma');
  const send = jest.fn();
  sendChangesWith(async (document) => {
    if ((document as unknown) !== pektoAddProductsToBasketDocument)
      return basket({ milk: 3, bread: 1, tea: 1 });
    send();
    throw new TypeError('Network request failed');
  });
  const products = ['milk', 'bread', 'salt'].map((id) => ({
    product: { id } as never,
    orderUnit: OrderUnit.Piece,
    quantity: 1,
  }));
  const before = basket({ milk: 2, tea: 1 });
  expect(await addProducts({ catalogId: '', products, before })).toEqual({
    processedProducts: [
      { productId: 'milk', orderItemId: 'line of milk' },
      { productId: 'bread', orderItemId: 'line of bread' },
    ],
    unprocessedProducts: [{ productId: 'salt' }],
  });
  expect(send).toHaveBeenCalledTimes(1);
});
