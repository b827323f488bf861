import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useTellFailure } from '@/app/errors/useTellFailure';
import { getShownBasket, PEKTO_BASKET_KEYS, refetchBasket } from '@/features/ecommerce/basket';
import { forgetAmendedDetails } from '../checkout/amend/amendedDetailsStore';
import { refetchOrders } from '../data/refetchOrders';
import { amendOrder } from './amendOrder';

type Options = { errorMessage: string; onSuccessCallback?: (orderId: string) => void };

/** Opens a placed order again, and leads on with it. */
export function usePektoAmendOrder({ errorMessage, onSuccessCallback }: Options) {
  const client = useQueryClient();
  const tellFailure = useTellFailure();
  const { mutate, isPending } = useMutation({
    mutationFn: amendOrder,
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
      // It begins as it was placed, whatever was once confirmed and not sent.
      if (getShownBasket()?.pektoBasket?.orderId !== orderId) forgetAmendedDetails();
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
