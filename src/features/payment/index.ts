export { usePaymentStatus } from './data/usePaymentStatus';
