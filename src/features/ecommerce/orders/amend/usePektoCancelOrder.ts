import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useTellFailure } from '@/app/errors/useTellFailure';
import { getShownBasket } from '@/features/ecommerce/basket';
import { refetchOrders } from '../data/refetchOrders';
import { cancelOrder } from './cancelOrder';

type Options = { errorMessage: string; onSuccessCallback: () => void };

export function usePektoCancelOrder({ errorMessage, onSuccessCallback }: Options) {
  const client = useQueryClient();
  const tellFailure = useTellFailure();
  const { mutate, isPending } = useMutation({
    mutationFn: cancelOrder,
    onError(error) {
      tellFailure(error, {
        message: errorMessage,
        topic: 'something went wrong while cancelling your order',
      });
      // Its deadline may have passed on the screen.
      void refetchOrders(client);
    },
    onSuccess: onSuccessCallback,
  });
  return {
    cancelOrder: (orderId: string) =>
      mutate({ orderId, isBasket: getShownBasket()?.pektoBasket?.orderId === orderId }),
    isCancellingOrder: isPending,
  };
}
