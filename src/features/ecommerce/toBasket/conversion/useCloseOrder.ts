import { useCallback, useRef } from 'react';
import { useRequest } from '@/app/cache/useRequest';
import { getPektoBasketDocument } from '@/features/ecommerce/basket';
import { useCheckout } from '@/features/ecommerce/orders';

type End = { resolve: () => void; reject: (error: unknown) => void };

/**
 * Submits a reopened order again. The server is asked first whether it is still the open one: otherwise the customer's
 * next basket would be ordered. Failures are told to the customer here.
 */
export function useCloseOrder() {
  const readBasket = useRequest(getPektoBasketDocument);
  const end = useRef<End>(undefined);
  const { handleCheckoutOrder } = useCheckout({
    onSuccessCheckout: () => end.current?.resolve(),
    onErrorCheckout: (error) => end.current?.reject(error),
  });

  const readOpenOrder = useCallback(
    async (orderId: string) => {
      const { pektoBasket } = await readBasket({});
      return pektoBasket?.orderId === orderId ? pektoBasket : undefined;
    },
    [readBasket],
  );

  const closeOrder = () =>
    new Promise<void>((resolve, reject) => {
      end.current = { resolve, reject };
      handleCheckoutOrder();
    });
  return { readOpenOrder, closeOrder };
}
