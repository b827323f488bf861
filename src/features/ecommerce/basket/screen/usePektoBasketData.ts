import type { GetBasketContextQuery } from '@/api/schema';
import { getInitialisedContext } from '../data/basketContext';
import { useSelectPektoBasketContext } from '../data/useSelectPektoBasketContext';

const selectBasketData = (data: GetBasketContextQuery) => {
  const context = getInitialisedContext(data);
  return (
    context && {
      orderableUntil: context.orderableUntil,
      amendableUntil: context.amendableUntil,
      handoverPoint: context.handoverPoint,
      isAmendingOrder: context.isAmendingOrder,
      minimumOrderValue: context.minimumOrderValue,
      deliveryAddress: context.deliveryAddress,
      memberSegments: context.memberSegments,
    }
  );
};

/** What the basket's screen needs to know about the order around it. */
export const usePektoBasketData = () => useSelectPektoBasketContext(selectBasketData).data;
