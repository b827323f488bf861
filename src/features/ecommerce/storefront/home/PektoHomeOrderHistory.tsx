import { memo, useMemo } from 'react';
import { PektoOrderStatusFilter } from '@/api/schema/enums';
import { PektoOrderHistory, usePektoOrderHistory } from '@/features/ecommerce/orders';
import { Profiler } from '@/identity/tracing/Profiler';

const ACTIVE = {
  orderStatus: [
    PektoOrderStatusFilter.IsAmendable,
    PektoOrderStatusFilter.IsBeingPrepared,
    PektoOrderStatusFilter.IsReadyForCollection,
  ],
};
const SHOWN = 5;

/** Orders that are still on their way. */
export const PektoHomeOrderHistory = memo(function PektoHomeOrderHistory({
  isLoading,
}: {
  isLoading: boolean;
}) {
  const history = usePektoOrderHistory({ filter: ACTIVE });
  // A refresh leaves the orders where they are.
  const isWaiting = isLoading || (history.isLoading && !history.hasAnswer);
  const shown = useMemo(() => history.orders.slice(0, SHOWN), [history.orders]);
  return (
    <Profiler
      name="PEKTO_HOME_ORDER_HISTORY"
      interactive={!isWaiting}
      updateProps={{ orders: history.orders, isWaiting }}
    >
      <PektoOrderHistory orders={shown} isLoading={isWaiting} />
    </Profiler>
  );
});
