import { useMutation, useQueryClient } from '@tanstack/react-query';
import { doOnce } from '@/app/cache/doOnce';
import { useRequest } from '@/app/cache/useRequest';
import { useTellFailure } from '@/app/errors/useTellFailure';
import { getPektoBasketDocument, refetchBasket } from '@/features/ecommerce/basket';
import { PEKTO_ORDER_MANAGEMENT_KEYS } from '../data/queryKeys';
import { refetchOrders } from '../data/refetchOrders';
import { PEKTO_CONTACT_PERSON_KEY } from '../handover/queryKeys';
import { pektoAmendOrderDocument } from '../operations';

type Options = { errorMessage: string; onSuccessCallback?: (orderId: string) => void };

/** Opens a placed order again: from then on it is the customer's basket. */
export function usePektoAmendOrder({ errorMessage, onSuccessCallback }: Options) {
  const client = useQueryClient();
  const tellFailure = useTellFailure();
  const amend = useRequest(pektoAmendOrderDocument);
  const readBasket = useRequest(getPektoBasketDocument);
  const { mutate, isPending } = useMutation({
    mutationKey: PEKTO_ORDER_MANAGEMENT_KEYS.pektoAmendOrder,
    mutationFn: (orderId: string) =>
      doOnce(
        async () => (await amend({ orderId })).pektoAmendOrder?.orderId ?? orderId,
        async () => ((await readBasket({})).pektoBasket?.orderId === orderId ? orderId : undefined),
      ),
    onError(error) {
      tellFailure(error, {
        message: errorMessage,
        topic: 'something went wrong while amending your order',
      });
      // Its deadline may have passed on the screen.
      void refetchOrders(client);
    },
    // The caller leads to the basket, which has to be the reopened order by then.
    onSuccess: async (orderId) => {
      await Promise.allSettled([
        refetchBasket(client),
        client.invalidateQueries({ queryKey: PEKTO_ORDER_MANAGEMENT_KEYS.pektoOrderByStatus() }),
        // They say to which of them the basket goes.
        client.invalidateQueries({ queryKey: PEKTO_CONTACT_PERSON_KEY.pektoContactPerson }),
      ]);
      onSuccessCallback?.(orderId);
    },
  });
  return { amendOrder: (orderId: string) => mutate(orderId), isRequestingAmendOrder: isPending };
}
