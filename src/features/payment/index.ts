export { PaymentFunctionStatusBanner } from './components/PaymentFunctionStatusBanner';
export { usePaymentStatus } from './data/usePaymentStatus';
export { PaymentRequests } from './request/lazyPaymentRequests';
export { useNavigateToPayments } from './useNavigateToPayments';
export { useSeamlessPayDeactivatedNotificationState } from './state/useSeamlessPayDeactivatedNotificationState';
