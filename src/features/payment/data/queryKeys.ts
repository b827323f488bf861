import { createQueryKey } from '@/app/cache/queryKeys';

export const PAYMENTS_KEYS = { paymentStatus: createQueryKey({ name: 'paymentStatus' }) };
