import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { orderDetailHandoverWindowChangedHandler } from '../../handover/windows/orderDetailHandoverWindowChangedHandler';
import { confirmationOf } from '../confirmation/confirmationOf';
import { useShowOrderLimitExceededBottomSheet } from '../sheets/useShowOrderLimitExceededBottomSheet';
import type { BasketToCheck } from './findObstacle';
import { getShownOrder } from './shownOrder';
import { useCheckout } from './useCheckout';
import { useShowInvalidProducts } from './useShowInvalidProducts';
import { useValidateBasket } from './useValidateBasket';

/** Places an order again that was reopened to be changed. */
export function useCheckoutAmendableOrder(basket: BasketToCheck) {
  const client = useQueryClient();
  const showOutcome = useShowOutcome();
  const { validateBasket } = useValidateBasket(basket);
  const { showOrderLimitExceededBottomSheet } = useShowOrderLimitExceededBottomSheet();
  const { checkOut, isCheckingOutOrder } = useCheckout({
    onInvalidProductsError: useShowInvalidProducts(),
    onOrderLimitExceededError: showOrderLimitExceededBottomSheet,
  });
  const [isRunning, setIsRunning] = useState(false);

  const submit = async () => {
    const shown = getShownOrder();
    if ((await validateBasket()) !== 'valid') return;
    const order = await checkOut(shown);
    if (!order) return;
    await orderDetailHandoverWindowChangedHandler(client, order.orderId).catch(() => {});
    showOutcome(confirmationOf(order));
  };
  return {
    async handleCheckoutAmendableOrder() {
      setIsRunning(true);
      await submit();
      setIsRunning(false);
    },
    isCheckingOutAmendableOrder: isRunning || isCheckingOutOrder,
  };
}
