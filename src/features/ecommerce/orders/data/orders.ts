import type { PektoOrderByStatusQuery, PektoOrderDetailQuery } from '@/api/schema';

/** An order in a list. */
export type PektoOrderSummary = NonNullable<
  NonNullable<PektoOrderByStatusQuery['pektoOrderByStatus']>['nodes']
>[number];

export type PektoOrderDetail = NonNullable<PektoOrderDetailQuery['pektoOrderDetail']>;
