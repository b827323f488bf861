import type { PektoOrderDetailQuery } from '@/api/schema';
import { useSelectPektoOrderDetail } from './orderDetail';

type Options = Pick<Parameters<typeof useSelectPektoOrderDetail>[0], 'orderId' | 'options'>;

const selectNothing = (_order: PektoOrderDetailQuery) => null;

/** How the query of an order is doing; a refresh counts as loading. Its reader isn't drawn again for the order itself. */
export function usePektoOrderDetailState({ orderId, options }: Options) {
  const { isLoading, isFetching, isRefetching, isSuccess, isError, refetch } =
    useSelectPektoOrderDetail({ orderId, options, select: selectNothing });
  return {
    isLoading: isLoading || isFetching,
    isFetching,
    isRefetching,
    isSuccess,
    isError,
    refetch,
  };
}
