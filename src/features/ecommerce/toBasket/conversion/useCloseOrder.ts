/*
 * Gives a run its two dealings with a reopened order: looking whether the basket still is that
 * order, and checking it out.
 */
import { useCallback } from 'react';
import { useRequest } from '@/app/cache/useRequest';
import { getPektoBasketDocument } from '@/features/ecommerce/basket';
import { useCheckout } from '@/features/ecommerce/orders';

/** Submits a reopened order again. Failures are told to the customer here. */
export function useCloseOrder() {
  const readBasket = useRequest(getPektoBasketDocument);
  const { checkOut } = useCheckout();

  const readOpenOrder = useCallback(
    async (orderId: string) => {
      const { pektoBasket } = await readBasket({});
      // Another order, or no basket at all, gives undefined, which `findReopenedOrder` turns into
      // a failure.
      return pektoBasket?.orderId === orderId ? pektoBasket : undefined;
    },
    [readBasket],
  );

  const closeOrder = async (orderId: string) => {
    // Thrown, so that `convertItems` reports the basket as the place of the products.
    if (!(await checkOut({ orderId }))) throw new Error('The order is still open');
  };
  return { readOpenOrder, closeOrder };
}
