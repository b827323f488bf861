import type { GetPaymentStatusQuery } from '@/api/schema';
import type { PaymentStatus } from '../domain/paymentStatus';

/** The payment status with what a save has made of it, until the server says it by itself. */
export const layStatus = (
  answer: GetPaymentStatusQuery,
  change: Partial<PaymentStatus>,
): GetPaymentStatusQuery =>
  answer.paymentStatus ? { paymentStatus: { ...answer.paymentStatus, ...change } } : answer;
