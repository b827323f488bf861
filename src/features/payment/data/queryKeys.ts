import type { SeamlessPayTransactionQueryVariables } from '@/api/schema';
import { createQueryKey } from '@/app/cache/queryKeys';

export const PAYMENTS_KEYS = { paymentStatus: createQueryKey({ name: 'paymentStatus' }) };

export const PAYMENT_MANDATE_BALANCE_KEYS = {
  paymentMandateBalance: createQueryKey({ name: 'paymentMandateBalance' }),
};

export const PAYMENTS_SEAMLESS_PAY_KEYS = {
  seamlessPayActiveTransaction: (variables?: SeamlessPayTransactionQueryVariables) =>
    createQueryKey({ name: 'seamlessPayActiveTransaction', variables }),
  authorizeSeamlessPayTransaction: createQueryKey({ name: 'authorizeSeamlessPayTransaction' }),
  rejectSeamlessPayTransaction: createQueryKey({ name: 'rejectSeamlessPayTransaction' }),
};
