import { useMutation, useQueryClient } from '@tanstack/react-query';
import { doOnce } from '@/app/cache/doOnce';
import { useRequest } from '@/app/cache/useRequest';
import { useTellFailure } from '@/app/errors/useTellFailure';
import { isNotFoundClientError } from '@/app/server/clientError';
import {
  getShownBasket,
  PEKTO_BASKET_CONTEXT_KEYS,
  PEKTO_BASKET_KEYS,
} from '@/features/ecommerce/basket';
import { PEKTO_ORDER_MANAGEMENT_KEYS } from '../data/queryKeys';
import { refetchOrders } from '../data/refetchOrders';
import { pektoCancelOrderDocument, pektoOrderByStatusDocument } from '../operations';

type Options = {
  errorMessage: string;
  onSuccessCallback: () => void;
  /** The basket is asked for again in any case when it is that order. */
  shouldRefetchBasket?: boolean;
};

export function usePektoCancelOrder({
  errorMessage,
  onSuccessCallback,
  shouldRefetchBasket = false,
}: Options) {
  const client = useQueryClient();
  const tellFailure = useTellFailure();
  const cancel = useRequest(pektoCancelOrderDocument);
  const readOrders = useRequest(pektoOrderByStatusDocument);
  const { mutate, isPending } = useMutation({
    mutationKey: PEKTO_ORDER_MANAGEMENT_KEYS.pektoCancelOrder,
    mutationFn: (orderId: string) =>
      doOnce(
        async () => {
          // Gone after an earlier try whose answer was lost.
          await cancel({ orderId }).catch((error: unknown) => {
            if (!isNotFoundClientError(error)) throw error;
          });
          return orderId;
        },
        async () => {
          const orders = (await readOrders({})).pektoOrderByStatus?.nodes;
          const isGone = orders?.every((order) => order.orderId !== orderId);
          return isGone ? orderId : undefined;
        },
      ),
    onError(error) {
      tellFailure(error, {
        message: errorMessage,
        topic: 'something went wrong while cancelling your order',
      });
      // Its deadline may have passed on the screen.
      void refetchOrders(client);
    },
    onSuccess: (orderId) => {
      const wasInBasket = getShownBasket()?.pektoBasket?.orderId === orderId;
      onSuccessCallback();
      void client.refetchQueries({ queryKey: PEKTO_ORDER_MANAGEMENT_KEYS.pektoOrderByStatus() });
      if (shouldRefetchBasket || wasInBasket)
        void client.resetQueries({ queryKey: PEKTO_BASKET_KEYS.pektoBasket });
      // It knows which orders can still be changed.
      void client.refetchQueries({ queryKey: PEKTO_BASKET_CONTEXT_KEYS.pektoBasketContext });
    },
  });
  return { cancelOrder: (orderId: string) => mutate(orderId), isCancellingOrder: isPending };
}
