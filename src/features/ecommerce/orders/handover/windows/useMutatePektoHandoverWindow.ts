import { type RouteProp, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { usePektoBasket } from '@/features/ecommerce/basket';
import { useTranslation } from '@/i18n/useTranslation';
import type { RouteParameters } from '@/navigation/routeParameters';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { useShowOrderLimitExceededAlert } from '../context/useShowOrderLimitExceededAlert';
import { useUnavailableProductsNavigation } from '../context/useUnavailableProductsNavigation';
import type { ExpiredPromotions, UnavailableForPoint } from '../refusals';
import { usePektoReserveHandoverWindow } from './usePektoReserveHandoverWindow';
import { usePektoValidateHandoverWindow } from './usePektoValidateHandoverWindow';

/** Sends the time that was chosen on its screen, and leads on: to the basket, or back into the checkout. */
export function useMutatePektoHandoverWindow() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const showOutcome = useShowOutcome();
  const { params } = useRoute<RouteProp<RouteParameters, 'PEKTO_SELECT_HANDOVER_WINDOW_SCREEN'>>();
  const { openExpiredPromotions, openUnavailableForPoint } = useUnavailableProductsNavigation();
  const { groupedBasketItems } = usePektoBasket();

  const openBasket = () => showOutcome(() => navigation.navigate('PEKTO_BASKET_SCREEN'));
  // By then the basket has come anew.
  const onReserved = useLatestCallback(() => {
    if (!navigation.isFocused()) return;
    if (!params?.isCheckoutFlowActive) {
      openBasket();
      return;
    }
    const productIds = groupedBasketItems
      .filter(({ type }) => type === 'unavailable')
      .flatMap(({ data }) => data.map(({ id }) => id));
    // The checkout ends at the basket, not at the choice of a time.
    navigation.goBack();
    if (productIds.length > 0)
      navigation.navigate('MODAL_NAVIGATOR', {
        screen: 'MODAL_PEKTO_UNAVAILABLE_PRODUCTS_NAVIGATOR',
        params: { screen: 'PEKTO_UNAVAILABLE_PRODUCTS_FOR_BASKET_SCREEN', params: { productIds } },
      });
    else
      navigation.dispatch(
        StackActions.push('MODAL_NAVIGATOR', {
          screen: 'MODAL_PEKTO_CHECKOUT_NAVIGATOR',
          params: { screen: 'PEKTO_CHECKOUT_STEPS_SCREEN' },
        }),
      );
  });
  const onExpiredPromotionsError = (refusal: ExpiredPromotions) =>
    showOutcome(() => openExpiredPromotions({ ...refusal, onSuccess: onReserved }));

  return {
    ...usePektoReserveHandoverWindow({
      errorMessage: t('errors:Pekto.HandoverWindows.TimeSlots.ReserveTimeSlotFailed'),
      onExpiredPromotionsError,
      onSuccess: onReserved,
    }),
    ...usePektoValidateHandoverWindow({
      errorMessage: t('errors:Pekto.HandoverWindows.TimeSlots.ValidateTimeSlotFailed'),
      onOrderItemsNotAvailable: (refusal: UnavailableForPoint) =>
        showOutcome(() => openUnavailableForPoint(refusal)),
      onOrderLimitExceededError: useShowOrderLimitExceededAlert(),
      onExpiredPromotionsError,
      onSuccess: openBasket,
    }),
  };
}
