import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { getNumberFromPhone } from '@/app/phones/phoneNumber';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { orderDetailHandoverWindowChangedHandler } from '../../handover/windows/orderDetailHandoverWindowChangedHandler';
import { forgetAmendedDetails, getAmendedDetailsOf } from '../amend/amendedDetailsStore';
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
    const { carrierType, homeDelivery } = getAmendedDetailsOf(shown.orderId);
    const phone = homeDelivery?.selectedPhoneNumber;
    const order = await checkOut(
      shown,
      { comment: homeDelivery?.comment, phoneNumber: phone && getNumberFromPhone(phone) },
      carrierType?.selectedCarrierType,
    );
    if (!order) return;
    forgetAmendedDetails();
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
