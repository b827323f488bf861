export { PaymentFunctionStatusBanner } from './components/PaymentFunctionStatusBanner';
export { usePaymentStatus } from './data/usePaymentStatus';
export { refreshAfterPayment } from './request/refreshAfterPayment';
export { PaymentRequests } from './request/lazyPaymentRequests';
export { useNavigateToPayments } from './useNavigateToPayments';
export { useSeamlessPayDeactivatedNotificationState } from './state/useSeamlessPayDeactivatedNotificationState';
export { useOpenPayments } from './useOpenPayments';
export { usePaymentProfile } from './data/usePaymentProfile';
export { usePaymentMandateDetails } from './data/usePaymentMandateDetails';
export {
  PAYMENT_MANDATE_BALANCE_KEYS,
  PAYMENTS_KEYS,
  PAYMENTS_SEAMLESS_PAY_KEYS,
  PAYMENTS_YELTO_PAY_KEYS,
} from './data/queryKeys';
export { COMMERCE_ID_TO_STORE_TYPE } from './domain/commerceStores';
export {
  type PaymentStatus,
  hasEverRequestedYPF,
  hasNotActivatedYPF,
  isActivating,
  isChangingIban,
  isDeactivating,
  isResettingPin,
  isTemporarilyBlocked,
} from './domain/paymentStatus';
