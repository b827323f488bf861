import { createQueryKey } from '@/app/cache/queryKeys';

export const PAYMENTS_KEYS = { paymentStatus: createQueryKey({ name: 'paymentStatus' }) };

export const PAYMENT_MANDATE_BALANCE_KEYS = {
  paymentMandateBalance: createQueryKey({ name: 'paymentMandateBalance' }),
};
