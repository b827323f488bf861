export { handlePektoAmendOrderInteractionAnalytics } from './amend/handlePektoAmendOrderInteractionAnalytics';
export { usePektoAmendOrder } from './amend/usePektoAmendOrder';
export { usePektoCancelOrder } from './amend/usePektoCancelOrder';
export { usePektoCancelOrderWithToast } from './amend/usePektoCancelOrderWithToast';
export { usePektoDeliveryFeeNotApplicable } from './checkout/usePektoDeliveryFeeNotApplicable';
export type { PektoOrderDetail, PektoOrderSummary } from './data/orders';
export { PEKTO_ORDER_MANAGEMENT_KEYS } from './data/queryKeys';
export { usePektoOrderDeliveryCarrierType } from './data/usePektoOrderDeliveryCarrierType';
export { usePektoOrderDetailOrder } from './data/usePektoOrderDetailOrder';
export { usePektoOrderDetailState } from './data/usePektoOrderDetailState';
export { usePektoOrderHistory } from './data/usePektoOrderHistory';
export { usePektoOrderCheckoutDeadline } from './deadline/usePektoOrderCheckoutDeadline';
export { getHandoverDetailsFromContactDetail } from './handover/address/getHandoverDetailsFromContactDetail';
export { usePektoGetContactDetails } from './handover/address/usePektoGetContactDetails';
export { PektoActionBanner, type PektoBannerRecord } from './handover/banners/PektoActionBanner';
export {
  type PektoLandingPageItem,
  usePektoLandingPage,
} from './handover/banners/usePektoLandingPage';
export { type HandoverChoice, PektoHandoverContext } from './handover/context/PektoHandoverContext';
export {
  handlePektoReservationPopupsAnalytics,
  PektoReservationPopupActions,
  PektoReservationPopupNames,
} from './handover/context/reservationPopups';
export { useShowOrderLimitExceededAlert } from './handover/context/useShowOrderLimitExceededAlert';
export { PektoHOPFinderList } from './handover/finder/PektoHOPFinderList';
export {
  useIsSelectingHandoverPoint,
  usePektoSelectHandoverPoint,
} from './handover/point/usePektoSelectHandoverPoint';
export type { ExpiredPromotions, UnavailableForPoint } from './handover/refusals';
export type { ChosenWindow, HandoverWindow, TimeSlot } from './handover/windows/chosenWindow';
export { handoverWindowChangedHandler } from './handover/windows/handoverWindowChangedHandler';
export { usePektoReserveHandoverWindow } from './handover/windows/usePektoReserveHandoverWindow';
export { PektoOnboardedGuard } from './onboarding/PektoOnboardedGuard';
export { PektoOnboardingWelcome } from './onboarding/PektoOnboardingWelcome';
export { usePektoOnboarding } from './onboarding/usePektoOnboarding';
export { usePektoRequireHandoverPointAlert } from './onboarding/usePektoRequireHandoverPointAlert';
export { PektoMaintenanceWrapper } from './shop/PektoMaintenanceWrapper';
export {
  usePektoActions,
  usePektoOrderDeadlineAlertShown,
  usePektoSelectBasketOrAmendShown,
} from './state/accessors';
export { getOrderStatusLabel } from './summary/getOrderStatusLabel';
export { OrderCard } from './summary/OrderCard';
export { PektoOrderAmendableMessage } from './summary/PektoOrderAmendableMessage';
export { PektoOrderSummaryCard } from './summary/PektoOrderSummaryCard';
export { PektoOrderHistory } from './history/PektoOrderHistory';
export type { PlacedOrder } from './checkout/checkoutParameters';
export type { InvalidProducts } from './checkout/order/useCheckout';
export { useCheckout } from './checkout/order/useCheckout';
export { useCheckoutAmendableOrder } from './checkout/order/useCheckoutAmendableOrder';
export { useCheckoutNewOrder } from './checkout/order/useCheckoutNewOrder';
export { useShowOrderLimitExceededBottomSheet } from './checkout/sheets/useShowOrderLimitExceededBottomSheet';
export { useReserveWindow } from './handover/windows/useReserveWindow';
export { CarrierTypeListItem } from './summary/CarrierTypeListItem';
export { PaymentInfoItem } from './summary/PaymentInfoItem';
export { PektoOrderDeliveryLine } from './summary/PektoOrderDeliveryLine';
export { PhoneNumberListItem } from './summary/PhoneNumberListItem';
export { PracticalInfoListItem } from './summary/PracticalInfoListItem';
export { usePektoHandoverPointDetails } from './handover/point/usePektoHandoverPointDetails';
export { useShowCancelOrderAlert } from './amend/useShowCancelOrderAlert';
export { usePektoAddOrderToCalendar } from './calendar/usePektoAddOrderToCalendar';
export { CommentListItem } from './checkout/form/CommentListItem';
export { getSecondsLeft, isCountdownShown, toMinutes } from './deadline/countdown';
