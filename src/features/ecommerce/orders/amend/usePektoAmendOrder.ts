import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useRequest } from '@/app/cache/useRequest';
import { useTellFailure } from '@/app/errors/useTellFailure';
import {
  getPektoBasketDocument,
  getShownBasket,
  PEKTO_BASKET_KEYS,
  refetchBasket,
} from '@/features/ecommerce/basket';
import { forgetAmendedDetails } from '../checkout/amend/amendedDetailsStore';
import { refetchOrders } from '../data/refetchOrders';
import { amendOrder } from './amendOrder';

type Options = { errorMessage: string; onSuccessCallback?: (orderId: string) => void };

/** Opens a placed order again, and leads on with it. */
export function usePektoAmendOrder({ errorMessage, onSuccessCallback }: Options) {
  const client = useQueryClient();
  const tellFailure = useTellFailure();
  const readBasket = useRequest(getPektoBasketDocument);
  const { mutate, isPending } = useMutation({
    async mutationFn({ orderId }: { orderId: string }) {
      const { pektoBasket } = await readBasket({});
      await amendOrder({ orderId });
      // It begins as it was placed, whatever was once confirmed and not sent. One that is still open goes on.
      if (pektoBasket?.orderId !== orderId) forgetAmendedDetails();
    },
    onError(error) {
      tellFailure(error, {
        message: errorMessage,
        topic: 'something went wrong while amending your order',
      });
      // Its deadline may have passed on the screen.
      void refetchOrders(client);
    },
    // The caller leads to the basket, which has to be the reopened order by then.
    onSuccess: async (_reply, { orderId }) => {
      await refetchBasket(client);
      // It couldn't be had: the one before must not pass for it.
      if (getShownBasket()?.pektoBasket?.orderId !== orderId)
        void client.resetQueries({ queryKey: PEKTO_BASKET_KEYS.pektoBasket });
      onSuccessCallback?.(orderId);
    },
  });
  return {
    amendOrder: (orderId: string) => mutate({ orderId }),
    isRequestingAmendOrder: isPending,
  };
}
