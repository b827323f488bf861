/*
 * Connects the two ways of sending a time slot to the navigation that follows each outcome. A
 * reservation for a new basket leads on to the basket or the checkout, while a validated slot for
 * an amended order goes to the basket. Refusals open the screen that lists the affected products.
 * The result merges the handlers and pending flags of both hooks.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useTranslation } from '@/i18n/useTranslation';
import type { RouteParameters } from '@/navigation/routeParameters';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { useShowOrderLimitExceededAlert } from '../context/useShowOrderLimitExceededAlert';
import { useUnavailableProductsNavigation } from '../context/useUnavailableProductsNavigation';
import type { ExpiredPromotions, UnavailableForPoint } from '../refusals';
import { useLeadOnWithTime } from './useLeadOnWithTime';
import { usePektoReserveHandoverWindow } from './usePektoReserveHandoverWindow';
import { usePektoValidateHandoverWindow } from './usePektoValidateHandoverWindow';

/** Sends the time that was chosen on its screen, and leads on: to the basket, or back into the checkout. */
export function useMutatePektoHandoverWindow() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const showOutcome = useShowOutcome();
  const { params } = useRoute<RouteProp<RouteParameters, 'PEKTO_SELECT_HANDOVER_WINDOW_SCREEN'>>();
  const { openExpiredPromotions, openUnavailableForPoint } = useUnavailableProductsNavigation();

  const openBasket = () => showOutcome(() => navigation.navigate('PEKTO_BASKET_SCREEN'));
  // Without the route parameter the flag defaults to false, and the customer ends at the basket.
  const leadOn = useLeadOnWithTime(params?.isCheckoutFlowActive);
  // The refusal already repeats the chosen slot. The checkout flag is added here because the
  // mutation hooks know nothing of the route.
  const onExpiredPromotionsError = (refusal: ExpiredPromotions) =>
    showOutcome(() =>
      openExpiredPromotions({ ...refusal, isCheckoutFlowActive: params?.isCheckoutFlowActive }),
    );

  return {
    ...usePektoReserveHandoverWindow({
      errorMessage: t('errors:Pekto.HandoverWindows.TimeSlots.ReserveTimeSlotFailed'),
      onExpiredPromotionsError,
      onSuccess: () => showOutcome(leadOn),
    }),
    ...usePektoValidateHandoverWindow({
      errorMessage: t('errors:Pekto.HandoverWindows.TimeSlots.ValidateTimeSlotFailed'),
      // Unlike expired promotions, this refusal is passed on without the checkout flag.
      onOrderItemsNotAvailable: (refusal: UnavailableForPoint) =>
        showOutcome(() => openUnavailableForPoint(refusal)),
      onOrderLimitExceededError: useShowOrderLimitExceededAlert(),
      onExpiredPromotionsError,
      onSuccess: openBasket,
    }),
  };
}
