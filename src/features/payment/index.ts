export { PaymentFunctionStatusBanner } from './components/PaymentFunctionStatusBanner';
export { usePaymentStatus } from './data/usePaymentStatus';
