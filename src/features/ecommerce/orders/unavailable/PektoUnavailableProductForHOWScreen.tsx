/*
 * Warns which promotions end before the chosen handover time, and on confirmation sets that time
 * anyway. The route carries both the affected items and the wanted window. Depending on whether an
 * existing order is being amended, the window is validated or reserved; both ways share one
 * follow-up, which closes this screen before leading on.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { usePektoBasketContextIsAmendingOrder } from '@/features/ecommerce/basket';
import { useTranslation } from '@/i18n/useTranslation';
import type { RouteParameters } from '@/navigation/routeParameters';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { useShowOrderLimitExceededAlert } from '../handover/context/useShowOrderLimitExceededAlert';
import { useLeadOnWithTime } from '../handover/windows/useLeadOnWithTime';
import { usePektoReserveHandoverWindow } from '../handover/windows/usePektoReserveHandoverWindow';
import { usePektoValidateHandoverWindow } from '../handover/windows/usePektoValidateHandoverWindow';
import { ReadOnlyLine } from './ReadOnlyLine';
import { UnavailableProductsFrame } from './UnavailableProductsFrame';
import { useLinesOfBasket } from './useLinesOfBasket';

type Route = RouteProp<RouteParameters, 'PEKTO_UNAVAILABLE_PRODUCTS_FOR_HOW_SCREEN'>;

/** Some promotions are over by the time that was chosen. */
export function PektoUnavailableProductForHOWScreen() {
  const { t } = useTranslation();
  const { params } = useRoute<Route>();
  const expired = params.orderItems;
  // Memoized because useLinesOfBasket depends on the identity of this array; a new one at each
  // render would make it search the basket every time.
  const names = useMemo(() => expired.map(({ productName }) => productName), [expired]);
  // Matched by name, as is the promotion text of each line further down. A null strap line becomes
  // undefined there, because the tile's property is optional but not nullable.
  const lines = useLinesOfBasket('name', names);
  const { changeWindow, isChanging } = useChangeHandoverWindow(params);
  return (
    <UnavailableProductsFrame
      title={t('pekto:HandoverWindows.ExpiredPromotions.PayAttention.Title')}
      message={t('pekto:HandoverWindows.ExpiredPromotions.PayAttention.Body')}
      lines={lines}
      renderLine={(line) => (
        <ReadOnlyLine
          line={line}
          expiredPromoLine={
            expired.find(({ productName }) => productName === line.name)?.promoStrapLine ??
            undefined
          }
        />
      )}
      confirm={{
        title: t('pekto:HandoverWindows.ExpiredPromotions.ConfirmButton'),
        testID: 'changeHandoverWindowButton',
        isLoading: isChanging,
        onPress: changeWindow,
      }}
      cancelTitle={t('pekto:HandoverWindows.ExpiredPromotions.CancelButton')}
    />
  );
}

/**
 * Takes the items and the checkout flag out, so that what remains in wanted is only what describes
 * the window.
 */
function useChangeHandoverWindow({
  orderItems: _items,
  isCheckoutFlowActive,
  ...wanted
}: Route['params']) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const showOutcome = useShowOutcome();
  const isAmendingOrder = usePektoBasketContextIsAmendingOrder();
  const leadOnWithTime = useLeadOnWithTime(isCheckoutFlowActive);
  // The order inside matters: going back first removes this screen, so the next step doesn't open
  // on top of a warning that has been dealt with.
  const leadOn = () =>
    showOutcome(() => {
      navigation.goBack();
      leadOnWithTime();
    });
  const reserving = usePektoReserveHandoverWindow({
    errorMessage: t('errors:Pekto.HandoverWindows.TimeSlots.ReserveTimeSlotFailed'),
    onSuccess: leadOn,
  });
  const validating = usePektoValidateHandoverWindow({
    errorMessage: t('errors:Pekto.HandoverWindows.TimeSlots.ValidateTimeSlotFailed'),
    onOrderLimitExceededError: useShowOrderLimitExceededAlert(),
    onSuccess: leadOn,
  });
  return {
    isChanging: reserving.isReservingHandoverWindow || validating.isValidatingHandoverWindow,
    changeWindow() {
      const { handoverPointName, zipCode, ...window } = wanted;
      // The promotion check is switched off, since the customer has just confirmed knowing what
      // expires.
      const agreed = { ...window, shouldCheckBasketPromotions: false };
      // Validation needs the name of the handover point. Without one, even an amended order takes
      // the other branch, where neither name nor zip code is passed on.
      if (isAmendingOrder && handoverPointName)
        validating.handleValidateHandoverWindow({ ...agreed, handoverPointName, zipCode });
      else reserving.handleReserveHandoverWindow(agreed);
    },
  };
}
