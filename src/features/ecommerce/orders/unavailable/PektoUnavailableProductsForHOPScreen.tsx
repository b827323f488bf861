/*
 * Shows what the customer loses by moving to another handover point, and makes the move on
 * confirmation. The route brings the point, the order items to delete and possibly a window. A new
 * order just selects the point, then leaves the screen with a toast; an order that is being
 * amended has point and window validated together, then goes to the basket. Both requests carry
 * the items to delete, so the products go along with the change and not before it.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { toTitleCase } from '@/app/text/casing';
import { usePektoBasketContextIsAmendingOrder } from '@/features/ecommerce/basket';
import { useTranslation } from '@/i18n/useTranslation';
import type { RouteParameters } from '@/navigation/routeParameters';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { useToast } from '@/ui/toasts/useToast';
import { useShowOrderLimitExceededAlert } from '../handover/context/useShowOrderLimitExceededAlert';
import { usePektoSelectHandoverPoint } from '../handover/point/usePektoSelectHandoverPoint';
import { usePektoValidateHandoverWindow } from '../handover/windows/usePektoValidateHandoverWindow';
import { ReadOnlyLine } from './ReadOnlyLine';
import { UnavailableProductsFrame } from './UnavailableProductsFrame';
import { useLinesOfBasket } from './useLinesOfBasket';

type Route = RouteProp<RouteParameters, 'PEKTO_UNAVAILABLE_PRODUCTS_FOR_HOP_SCREEN'>;

/** Another point doesn't have everything. */
export function PektoUnavailableProductsForHOPScreen() {
  const { t } = useTranslation();
  const { params } = useRoute<Route>();
  const lines = useLinesOfBasket('orderItemId', params.orderItemIds);
  const { changePoint, isChanging } = useChangeHandoverPoint(params);
  return (
    <UnavailableProductsFrame
      title={t('pekto:HandoverPoints.UnavailableProducts.PayAttention.Title')}
      message={t('pekto:HandoverPoints.UnavailableProducts.PayAttention.Body')}
      lines={lines}
      renderLine={(line) => <ReadOnlyLine line={line} />}
      confirm={{
        title: t('pekto:HandoverPoints.UnavailableProducts.ConfirmButton'),
        testID: 'changeHandoverPointButton',
        isLoading: isChanging,
        onPress: changePoint,
      }}
      cancelTitle={t('pekto:HandoverPoints.UnavailableProducts.CancelButton')}
    />
  );
}

/**
 * Renames the parameters to what the two requests expect. The window and zip code are taken out
 * here, so the rest, point, can be spread into the plain selection without them.
 */
function useChangeHandoverPoint({
  orderItemIds: orderItemsToDelete,
  handoverWindowDate: date,
  handoverWindowStartTime: startTime,
  handoverWindowEndTime: endTime,
  zipCode,
  ...point
}: Route['params']) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const leaveScreen = useLeaveScreen();
  const showOutcome = useShowOutcome();
  const { showToast } = useToast();
  const isAmendingOrder = usePektoBasketContextIsAmendingOrder();
  // Fetched once and given to both hooks, so exceeding the order limit looks the same whichever
  // request runs into it.
  const onOrderLimitExceededError = useShowOrderLimitExceededAlert();
  const { handleSelectHandoverPoint, isSelectingHandoverPoint } = usePektoSelectHandoverPoint({
    errorMessage: t('errors:Shops.Pekto.HandoverPoints.SelectFailed'),
    onOrderLimitExceededError,
    // The name comes from the finished selection and not from the route.
    onSuccess(name) {
      leaveScreen();
      showToast({
        text: t('pekto:HandoverPoints.SelectToastSuccessMessage', { name: toTitleCase(name) }),
        tracking: { topic: 'HOP is changed' },
      });
    },
  });
  const { handleValidateHandoverWindow, isValidatingHandoverWindow } =
    usePektoValidateHandoverWindow({
      errorMessage: t('errors:Pekto.HandoverWindows.TimeSlots.ValidateTimeSlotFailed'),
      onOrderLimitExceededError,
      onSuccess: () => showOutcome(() => navigation.navigate('PEKTO_BASKET_SCREEN')),
    });

  // Amending needs a date, a start and an end together; with one of them missing no request is
  // sent. The fields are written out for that request because the service has another name there,
  // and spreading point would pass it as handoverPointService. Promotions are checked this time,
  // as nothing on this screen has told the customer which of them expire.
  const changePoint = () => {
    const { handoverPointId, handoverPointName, handoverPointService: serviceType } = point;
    if (!isAmendingOrder) handleSelectHandoverPoint({ ...point, orderItemsToDelete });
    // An order that is being changed gets its point together with a time.
    else if (date && startTime && endTime)
      handleValidateHandoverWindow({
        handoverPointId,
        handoverPointName,
        serviceType,
        date,
        startTime,
        endTime,
        zipCode,
        contactNickname: point.contactNickname,
        orderItemsToDelete,
        shouldCheckBasketPromotions: true,
      });
  };
  // A press starts at most one of the two, so either being busy means that the change is under
  // way.
  return { changePoint, isChanging: isSelectingHandoverPoint || isValidatingHandoverWindow };
}
