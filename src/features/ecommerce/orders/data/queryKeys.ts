import { createQueryKey } from '@/app/cache/queryKeys';

/** Called without variables, a key stands for every list or every detail. */
export const PEKTO_ORDER_MANAGEMENT_KEYS = {
  pektoAmendOrder: createQueryKey({ name: 'pektoAmendOrder' }),
  pektoCancelOrder: createQueryKey({ name: 'pektoCancelOrder' }),
  pektoOrderDetail: (variables?: object) =>
    createQueryKey({ name: 'pektoOrderDetail', languageAware: true, variables }),
  pektoOrderByStatus: (variables?: object) =>
    createQueryKey({ name: 'pektoOrderByStatus', variables }),
  pektoOrderProducts: (variables?: object) =>
    createQueryKey({ name: 'pektoOrderProducts', languageAware: true, variables }),
};
