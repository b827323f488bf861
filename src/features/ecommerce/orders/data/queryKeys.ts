import type { PektoOrderByStatusQuery } from '@/api/schema';
import { createQueryKey } from '@/app/cache/queryKeys';

/** Called without variables, a key stands for every list or every detail. */
export const PEKTO_ORDER_MANAGEMENT_KEYS = {
  pektoOrderDetail: (variables?: object) =>
    createQueryKey({ name: 'pektoOrderDetail', languageAware: true, variables }),
  pektoOrderByStatus: (variables?: object) =>
    createQueryKey<PektoOrderByStatusQuery>({ name: 'pektoOrderByStatus', variables }),
  pektoOrderProducts: (variables?: object) =>
    createQueryKey({ name: 'pektoOrderProducts', languageAware: true, variables }),
};
