import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { PektoCheckoutOrderNonFoodOrders } from '@/api/schema/enums';
import { PektoCheckoutTermsAndConditions } from '@/app/configuration/appConstants';
import { useTellFailure } from '@/app/errors/useTellFailure';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { formatPriceAmount } from '@/app/numbers/formatPrice';
import { getNumberFromPhone } from '@/app/phones/phoneNumber';
import {
  handlePektoCartProcessingAnalytics,
  usePektoBasket,
  usePektoBasketContextAmendableUntil,
  usePektoBasketContextDeliveryAddress,
  usePektoBasketContextHandoverPoint,
  usePektoBasketContextIsAmendingOrder,
  usePektoBasketContextMemberSegments,
} from '@/features/ecommerce/basket';
import { useAcceptTermsAndConditions } from '@/features/onboarding';
import { useTranslation } from '@/i18n/useTranslation';
import type { RouteParameters } from '@/navigation/routeParameters';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { chooseCarrierType, useCarrierTypeStore, usePektoCarrierTypes } from '../form/carrierTypes';
import { useCommentForm } from '../form/useCommentForm';
import { useContactPhones } from '../form/useContactPhones';
import { useCheckout } from '../order/useCheckout';
import type { OrderedBasket } from '../order/usePektoCheckoutOrder';
import { usePektoSetDeliveryCarrierType } from '../order/usePektoSetDeliveryCarrierType';
import { useShowOrderLimitExceededBottomSheet } from '../sheets/useShowOrderLimitExceededBottomSheet';
import { useCheckoutAlerts } from './useCheckoutAlerts';

/** All that the customer adds to an order, and the one way to place it. */
export function useCheckoutFlow() {
  const { t } = useTranslation();
  const { params } = useRoute<RouteProp<RouteParameters, 'PEKTO_CHECKOUT_STEPS_SCREEN'>>();
  const tellFailure = useTellFailure();
  const placeAgain = useLatestCallback(() => commentForm.submit());
  const acceptTerms = useAcceptTermsAndConditions({
    message: t('errors:Shops.Pekto.Checkout.RequestFailed'),
    onRetry: placeAgain,
  });
  const { pektoBasket } = usePektoBasket();
  const amendableUntil = usePektoBasketContextAmendableUntil();
  const deliveryAddress = usePektoBasketContextDeliveryAddress();
  const handoverPoint = usePektoBasketContextHandoverPoint();
  const isAmendingOrder = usePektoBasketContextIsAmendingOrder();
  const memberSegments = usePektoBasketContextMemberSegments();

  const contact = useContactPhones(params);
  const [isNonFoodPartnersEnabled, setIsNonFoodPartnersEnabled] = useState(false);
  const { carrierTypes } = usePektoCarrierTypes({
    serviceType: handoverPoint?.serviceType ?? undefined,
  });
  const wantedCarrierType = useCarrierTypeStore((state) => state.selectedCarrierType);
  const selectedCarrierType = chooseCarrierType(wantedCarrierType, carrierTypes);
  const { setCarrierType } = usePektoSetDeliveryCarrierType();
  const { showOrderLimitExceededBottomSheet } = useShowOrderLimitExceededBottomSheet();
  const alerts = useCheckoutAlerts();

  const showOutcome = useShowOutcome();

  const openConfirmation = ({ orderId, totalPrice }: OrderedBasket, comment: string) => {
    if (pektoBasket && !isAmendingOrder)
      handlePektoCartProcessingAnalytics({
        eventName: 'order',
        pektoBasket,
        basketContext: { amendableUntil, handoverPoint, memberSegments },
        selectedCarrierType,
      });
    showOutcome({
      screen: 'MODAL_PEKTO_CHECKOUT_NAVIGATOR',
      params: {
        screen: 'PEKTO_CHECKOUT_CONFIRMATION_SCREEN',
        params: {
          orderHandoverPoint: handoverPoint,
          orderDeliveryAddress: deliveryAddress,
          orderId,
          totalPrice: formatPriceAmount({ amount: totalPrice }),
          amendableUntil,
          comment,
          phoneNumber: contact.selectedPhone,
          isAlternativePhoneNumber: contact.isAlternative,
        },
      },
    });
  };
  const comment = useRef('');
  const { handleCheckoutOrder, isCheckingOutOrder } = useCheckout({
    enabledNonFoodPartners: isNonFoodPartnersEnabled
      ? [PektoCheckoutOrderNonFoodOrders.Vinoteq]
      : undefined,
    onSuccessCheckout: (ordered) => openConfirmation(ordered, comment.current),
    onInvalidHandoverPointError: alerts.showInvalidHandoverPoint,
    onMissingHandoverWindowError: alerts.showMissingHandoverWindow,
    onOrderLimitExceededError: showOrderLimitExceededBottomSheet,
    onInvalidProductsError: (refusal) =>
      showOutcome({
        screen: 'MODAL_PEKTO_UNAVAILABLE_PRODUCTS_NAVIGATOR',
        params: { screen: 'PEKTO_INVALID_PRODUCTS_FOR_CHECKOUT_SCREEN', params: refusal },
      }),
  });

  /** From the first press on: another one would send everything twice. */
  const isRunning = useRef(false);
  const place = async (typed: string) => {
    if (isRunning.current) return;
    isRunning.current = true;
    comment.current = typed;
    try {
      // Says itself when it fails.
      const areTermsAccepted = await acceptTerms({
        tcCode: PektoCheckoutTermsAndConditions.tcCode,
      }).then(
        () => true,
        () => false,
      );
      if (!areTermsAccepted) return;
      if (carrierTypes.length > 1)
        await setCarrierType({
          orderId: pektoBasket?.orderId ?? '',
          deliveryCarrierType: selectedCarrierType,
        });
      const phone = contact.selectedPhone;
      handleCheckoutOrder({
        comment: typed,
        phoneNumber: phone ? getNumberFromPhone(phone) : undefined,
      });
    } catch (error) {
      tellFailure(error, {
        message: t('errors:Shops.Pekto.Checkout.RequestFailed'),
        topic: 'something went wrong while submitting your order',
      });
    } finally {
      isRunning.current = false;
    }
  };
  const commentForm = useCommentForm({ onSubmit: place });

  return {
    contact,
    commentForm,
    carrierTypes,
    selectedCarrierType,
    isNonFoodPartnersEnabled,
    onToggleNonFoodPartners: () => setIsNonFoodPartnersEnabled((isEnabled) => !isEnabled),
    isCheckingOutOrder: isCheckingOutOrder || commentForm.formState.isSubmitting,
  };
}
