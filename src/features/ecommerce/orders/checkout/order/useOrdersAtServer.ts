import { useMemo } from 'react';
import { useSendOperation } from '@/app/cache/useRequest';
import { isNotFoundClientError } from '@/app/server/clientError';
import { getBasketContextDocument, getPektoBasketDocument } from '@/features/ecommerce/basket';
import { pektoOrderDetailDocument } from '../../operations';
import type { OrdersAtServer } from './findPlaced';
import { toOpenOrder } from './shownOrder';

/** Asks the server, past all that is remembered here. */
export function useOrdersAtServer(): OrdersAtServer {
  const request = useSendOperation();
  return useMemo(
    () => ({
      async readOrder() {
        const [basket, context] = await Promise.all([
          request(getPektoBasketDocument, {}),
          request(getBasketContextDocument, {}),
        ]);
        return toOpenOrder(basket, context);
      },
      async readPlaced(orderId) {
        try {
          const { pektoOrderDetail } = await request(pektoOrderDetailDocument, { orderId });
          return pektoOrderDetail ?? undefined;
        } catch (error) {
          if (isNotFoundClientError(error)) return undefined;
          throw error;
        }
      },
    }),
    [request],
  );
}
