import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useRef } from 'react';
import { isAllTaken } from '@/app/cache/changes/wiring';
import { useTellFailure } from '@/app/errors/useTellFailure';
import {
  getShownBasket,
  isHomeDeliveryService,
  PEKTO_BASKET_KEYS,
  refetchBasket,
} from '@/features/ecommerce/basket';
import { useTranslation } from '@/i18n/useTranslation';
import { guardUnsavedWork } from '@/platform/unsavedWork';
import { forgetAmendedDetails } from '../checkout/amend/amendedDetailsStore';
import type { OpenOrder } from '../checkout/order/shownOrder';
import { type InvalidProducts, useCheckout } from '../checkout/order/useCheckout';
import { useOrdersAtServer } from '../checkout/order/useOrdersAtServer';
import { useShowInvalidProducts } from '../checkout/order/useShowInvalidProducts';
import { refetchOrders } from '../data/refetchOrders';
import { amendOrder } from './amendOrder';

type Options = {
  errorMessage: string;
  onSuccessCallback?: (orderId: string) => void | Promise<void>;
  /** One that was open couldn't be submitted. It is still the basket, where the customer can see to it. */
  onOtherStaysOpen?: () => void;
  /** Has been told. */
  onFailure?: () => void;
};

/** Opens a placed order again, and leads on with it. */
export function usePektoAmendOrder({
  errorMessage,
  onSuccessCallback,
  onOtherStaysOpen,
  onFailure,
}: Options) {
  const { t } = useTranslation();
  const client = useQueryClient();
  const tellFailure = useTellFailure();
  const { readOrder } = useOrdersAtServer();
  const showInvalidProducts = useShowInvalidProducts();
  const soldOut = useRef<InvalidProducts>(undefined);
  const { checkOut } = useCheckout({
    onInvalidProductsError: (refusal) => (soldOut.current = refusal),
  });
  /** Names the order: what shows can be about another one. */
  const tellObstacle = ({ orderId, orderHandoverPoint }: OpenOrder, obstacle: string) => {
    const title = isHomeDeliveryService(orderHandoverPoint?.serviceType)
      ? t('pekto:Basket.Amendable.HomeDelivery.Title', { orderId })
      : t('pekto:Basket.Amendable.Title', { orderId });
    const topic = 'open order not submitted';
    tellFailure(undefined, { message: `${title}: ${obstacle}`, topic, skipTracing: true });
  };
  const submit = async (order: OpenOrder) => {
    if (order.isTooLittle) {
      // The server would take it.
      tellObstacle(order, t('pekto:Basket.MinimumOrderValue.BottomSheet.HeroMessage'));
      // Another phone may have opened it.
      void refetchBasket(client);
      return false;
    }
    const isSubmitted = Boolean(await checkOut({ orderId: order.orderId }));
    // The question about it would take the place of a screen that doesn't lead there.
    if (soldOut.current && !onOtherStaysOpen) {
      tellObstacle(order, t('pekto:Checkout.InvalidProducts.Title'));
      soldOut.current = undefined;
    }
    return isSubmitted;
  };
  /** From the first press on: a second one would take the order that the first has submitted for another phone's. */
  const isRunning = useRef(false);
  const { mutate, isPending } = useMutation({
    // Loaded anew, the page would leave an order open that nobody goes on with.
    onMutate: guardUnsavedWork,
    async mutationFn({ orderId }: { orderId: string }) {
      // An amount that was changed a moment ago can make it too little.
      const isTaken = await isAllTaken();
      const basket = await readOrder();
      const isOther = basket.orderId !== orderId;
      // It would take the place of one that is open, whose changes would be lost. Why that stays open has been told.
      if (isOther && basket.isReopened && !(isTaken && (await submit(basket)))) return false;
      await amendOrder({ orderId });
      // It begins as it was placed, whatever was once confirmed and not sent. One that is still open goes on.
      if (isOther) forgetAmendedDetails();
      return true;
    },
    onError(error) {
      tellFailure(error, {
        message: errorMessage,
        topic: 'something went wrong while amending your order',
      });
      // Its deadline may have passed on the screen.
      void refetchOrders(client);
      onFailure?.();
    },
    // The caller leads to the basket, which has to be the reopened order by then.
    onSuccess: async (isReopened, { orderId }) => {
      if (!isReopened) {
        onOtherStaysOpen?.();
        // Above the order that it is about: whoever leaves the question as it is comes to that.
        if (soldOut.current) showInvalidProducts(soldOut.current);
        soldOut.current = undefined;
        return;
      }
      await refetchBasket(client);
      // It couldn't be had: the one before must not pass for it.
      if (getShownBasket()?.pektoBasket?.orderId !== orderId)
        void client.resetQueries({ queryKey: PEKTO_BASKET_KEYS.pektoBasket });
      await onSuccessCallback?.(orderId);
    },
    onSettled(_isReopened, _error, _order, stopGuarding) {
      stopGuarding?.();
      isRunning.current = false;
    },
  });
  return {
    amendOrder(orderId: string) {
      if (isRunning.current) return;
      isRunning.current = true;
      mutate({ orderId });
    },
    isRequestingAmendOrder: isPending,
  };
}
