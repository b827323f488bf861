import type { PektoOrderDetailQuery } from '@/api/schema';
import { createQuerySelectors } from '@/app/cache/createQuerySelectors';
import { type CreateQueryOptions, useCreateQuery } from '@/app/cache/useCreateQuery';
import { pektoOrderDetailDocument } from '../operations';
import { PEKTO_ORDER_MANAGEMENT_KEYS } from './queryKeys';

type Query<Selected> = {
  orderId: string;
  select?: (data: PektoOrderDetailQuery) => Selected;
  options?: Omit<
    CreateQueryOptions<PektoOrderDetailQuery, { orderId: string }, Selected>,
    'document' | 'queryKey' | 'select' | 'variables'
  >;
};

/** One order of the customer. Its readers share the request, and each is drawn again for its own selection. */
export const useSelectPektoOrderDetail = <Selected = PektoOrderDetailQuery>({
  orderId,
  select,
  options,
}: Query<Selected>) =>
  useCreateQuery({
    ...options,
    document: pektoOrderDetailDocument,
    queryKey: PEKTO_ORDER_MANAGEMENT_KEYS.pektoOrderDetail,
    variables: { orderId },
    select,
  });

export const pektoOrderDetailSelectors = {
  order: ({ pektoOrderDetail }: PektoOrderDetailQuery) => pektoOrderDetail ?? undefined,
  deliveryAddress: ({ pektoOrderDetail }: PektoOrderDetailQuery) =>
    pektoOrderDetail?.deliveryAddress ?? undefined,
  deliveryCarrierType: ({ pektoOrderDetail }: PektoOrderDetailQuery) =>
    pektoOrderDetail?.deliveryCarrierType ?? undefined,
};

export const selectPektoOrderDetailData = <Field extends keyof typeof pektoOrderDetailSelectors>(
  field: Field,
) =>
  createQuerySelectors<
    PektoOrderDetailQuery,
    { orderId: string },
    Field,
    typeof pektoOrderDetailSelectors
  >({ useSelectHook: useSelectPektoOrderDetail, selectors: pektoOrderDetailSelectors, field });
