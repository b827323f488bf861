import type { PektoOrderByStatusQuery, PektoOrderByStatusQueryVariables } from '@/api/schema';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import {
  useIsPektoOpen,
  usePektoBasketContext,
  usePektoBasketContextHasShopSelected,
} from '@/features/ecommerce/basket';
import { pektoOrderByStatusDocument } from '../operations';
import type { PektoOrderSummary } from './orders';
import { PEKTO_ORDER_MANAGEMENT_KEYS } from './queryKeys';

type Options = {
  enabled?: boolean;
  /** All orders without one. */
  filter?: PektoOrderByStatusQueryVariables['filter'];
};

const NONE: PektoOrderSummary[] = [];

const selectOrders = ({ pektoOrderByStatus }: PektoOrderByStatusQuery) =>
  pektoOrderByStatus?.nodes ?? NONE;

/** The customer's orders. Each refresh counts as loading; `hasAnswer` tells whether there is something to show meanwhile. */
export function usePektoOrderHistory({ enabled = true, filter }: Options = {}) {
  const isPektoOpen = useIsPektoOpen();
  const isContextLoading = usePektoBasketContext().isLoading;
  // Who has never chosen a shop has no orders. When nobody can tell, the orders are asked for.
  const canHaveOrders = usePektoBasketContextHasShopSelected() ?? !isContextLoading;
  const { data, isFetching, isError, refetch } = useCreateQuery({
    document: pektoOrderByStatusDocument,
    queryKey: PEKTO_ORDER_MANAGEMENT_KEYS.pektoOrderByStatus,
    variables: { filter },
    enabled: isPektoOpen && canHaveOrders && enabled,
    select: selectOrders,
  });
  return {
    orders: data ?? NONE,
    hasAnswer: data !== undefined,
    isLoading: isFetching || (enabled && isContextLoading),
    isError,
    refetch,
  };
}
