export { handlePektoAmendOrderInteractionAnalytics } from './amend/handlePektoAmendOrderInteractionAnalytics';
export { usePektoAmendOrder } from './amend/usePektoAmendOrder';
export { usePektoCancelOrder } from './amend/usePektoCancelOrder';
export { usePektoCancelOrderWithToast } from './amend/usePektoCancelOrderWithToast';
export { PektoOnboardedGuard } from './components/PektoOnboardedGuard';
export type { PektoOrderDetail, PektoOrderSummary } from './data/orders';
export { PEKTO_ORDER_MANAGEMENT_KEYS } from './data/queryKeys';
export { usePektoOrderDeliveryCarrierType } from './data/usePektoOrderDeliveryCarrierType';
export { usePektoOrderDetailOrder } from './data/usePektoOrderDetailOrder';
export { usePektoOrderDetailState } from './data/usePektoOrderDetailState';
export { usePektoOrderHistory } from './data/usePektoOrderHistory';
export { usePektoOnboarding } from './onboarding/usePektoOnboarding';
export { usePektoRequireHandoverPointAlert } from './onboarding/usePektoRequireHandoverPointAlert';
export {
  usePektoActions,
  usePektoOrderDeadlineAlertShown,
  usePektoSelectBasketOrAmendShown,
} from './state/accessors';
