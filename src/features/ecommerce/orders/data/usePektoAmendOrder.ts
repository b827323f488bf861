import { useQueryClient } from '@tanstack/react-query';
import { useCreateMutation } from '@/app/cache/useCreateMutation';
import { useSetUserError } from '@/app/store/useUserError';
import { pektoAmendOrderDocument } from '../operations';
import { PEKTO_ORDER_MANAGEMENT_KEYS } from './queryKeys';

type Options = { errorMessage: string; onSuccessCallback?: (orderId: string) => void };

/** Opens a placed order again: from then on it is the customer's basket. */
export function usePektoAmendOrder({ errorMessage, onSuccessCallback }: Options) {
  const client = useQueryClient();
  const setUserError = useSetUserError();
  const { mutate, isPending } = useCreateMutation({
    document: pektoAmendOrderDocument,
    mutationKey: PEKTO_ORDER_MANAGEMENT_KEYS.pektoAmendOrder,
    onError: (error) =>
      setUserError({
        error,
        message: errorMessage,
        tracking: { topic: 'something went wrong while amending your order' },
      }),
    // The caller leads to the basket, which has to be the reopened order by then.
    onSuccess: async ({ pektoAmendOrder }) => {
      await Promise.allSettled([
        client.refetchQueries({ queryKey: ['pektoBasket'] }),
        client.refetchQueries({ queryKey: ['pektoBasketContext'] }),
        client.invalidateQueries({ queryKey: PEKTO_ORDER_MANAGEMENT_KEYS.pektoOrderByStatus() }),
      ]);
      if (pektoAmendOrder?.orderId) onSuccessCallback?.(pektoAmendOrder.orderId);
    },
  });
  return {
    amendOrder: (orderId: string) => mutate({ orderId }),
    isRequestingAmendOrder: isPending,
  };
}
