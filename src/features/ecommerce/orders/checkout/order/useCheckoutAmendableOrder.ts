import { useQueryClient } from '@tanstack/react-query';
import { useTellFailure } from '@/app/errors/useTellFailure';
import { formatPriceAmount } from '@/app/numbers/formatPrice';
import { getNumberFromPhone } from '@/app/phones/phoneNumber';
import type { PektoDeliveryAddress } from '@/features/ecommerce/basket';
import { useTranslation } from '@/i18n/useTranslation';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { orderDetailHandoverWindowChangedHandler } from '../../handover/windows/orderDetailHandoverWindowChangedHandler';
import type { AmendedDetails } from '../checkoutParameters';
import { useShowOrderLimitExceededBottomSheet } from '../sheets/useShowOrderLimitExceededBottomSheet';
import type { BasketToCheck } from './findObstacle';
import { useCheckout } from './useCheckout';
import { usePektoSetDeliveryCarrierType } from './usePektoSetDeliveryCarrierType';
import { useValidateBasket } from './useValidateBasket';

type AmendedOrder = BasketToCheck & {
  orderId: string;
  amendableUntil: string | null | undefined;
  deliveryAddress: PektoDeliveryAddress | null | undefined;
  /** What the customer has changed about the order beside its products. */
  checkoutFormValues: AmendedDetails | undefined;
};

const NOTHING: Partial<AmendedDetails> = {};

/** Places an order again that was reopened to be changed. */
export function useCheckoutAmendableOrder({
  orderId,
  amendableUntil,
  deliveryAddress,
  checkoutFormValues,
  ...basket
}: AmendedOrder) {
  const { t } = useTranslation();
  const client = useQueryClient();
  const showOutcome = useShowOutcome();
  const tellFailure = useTellFailure();
  const { validateBasket, isValidating } = useValidateBasket(basket);
  const { showOrderLimitExceededBottomSheet } = useShowOrderLimitExceededBottomSheet();
  const { setCarrierType, isSettingCarriertype } = usePektoSetDeliveryCarrierType();
  const { handleCheckoutOrder, isCheckingOutOrder } = useCheckout({
    async onSuccessCheckout({ totalPrice }) {
      await orderDetailHandoverWindowChangedHandler(client, orderId).catch(() => {});
      showOutcome({
        screen: 'MODAL_PEKTO_CHECKOUT_NAVIGATOR',
        params: {
          screen: 'PEKTO_CHECKOUT_CONFIRMATION_SCREEN',
          params: {
            orderHandoverPoint: basket.handoverPoint,
            orderDeliveryAddress: deliveryAddress,
            orderId,
            totalPrice: formatPriceAmount({ amount: totalPrice }),
            amendableUntil,
          },
        },
      });
    },
    onInvalidProductsError: (refusal) =>
      showOutcome({
        screen: 'MODAL_PEKTO_UNAVAILABLE_PRODUCTS_NAVIGATOR',
        params: { screen: 'PEKTO_INVALID_PRODUCTS_FOR_CHECKOUT_SCREEN', params: refusal },
      }),
    onOrderLimitExceededError: showOrderLimitExceededBottomSheet,
  });

  const handleCheckoutAmendableOrder = async () => {
    if (isSettingCarriertype || (await validateBasket()) !== 'valid') return;
    const { carrierType, homeDelivery } =
      checkoutFormValues?.orderId === orderId ? checkoutFormValues : NOTHING;
    const deliveryCarrierType = carrierType?.selectedCarrierType;
    try {
      if (deliveryCarrierType) await setCarrierType({ orderId, deliveryCarrierType });
    } catch (error) {
      tellFailure(error, {
        message: t('errors:Shops.Pekto.Checkout.RequestFailed'),
        topic: 'something went wrong while submitting your order',
      });
      return;
    }
    const phone = homeDelivery?.selectedPhoneNumber;
    handleCheckoutOrder({
      comment: homeDelivery?.comment,
      phoneNumber: phone ? getNumberFromPhone(phone) : undefined,
    });
  };
  return {
    handleCheckoutAmendableOrder,
    isCheckingOutAmendableOrder: isValidating || isCheckingOutOrder || isSettingCarriertype,
  };
}
