import type { QueryClient } from '@tanstack/react-query';
import { createQueryKey } from '@/app/cache/queryKeys';
import { PAYMENT_MANDATE_BALANCE_KEYS, PAYMENTS_YELTO_PAY_KEYS } from '../data/queryKeys';

/** All that tells what the customer has paid. The last two belong to the documents, which payment doesn't know. */
const AFFECTED = [
  PAYMENT_MANDATE_BALANCE_KEYS.paymentMandateBalance,
  PAYMENTS_YELTO_PAY_KEYS.lastPaymentTransactions,
  PAYMENTS_YELTO_PAY_KEYS.paymentDataPerMonth,
  createQueryKey({ name: 'digitalReceipts' }),
  createQueryKey({ name: 'purchaseStatistics' }),
];

/** A payment has gone through: nobody should look at yesterday's balance. */
export function refreshAfterPayment(client: QueryClient): void {
  for (const queryKey of AFFECTED) void client.invalidateQueries({ queryKey });
}
