import { useEffect } from 'react';
import {
  isProductWithMissedPrice2,
  type PektoBasketItem,
  usePektoBasket,
} from '@/features/ecommerce/basket';
import { usePektoCheckoutActions, usePektoMissedPrice2ProductIds } from '../../state/accessors';

/** A line that reaches its second price stays in the list until the customer goes on. */
export function useLinesWithMissedOffer(): PektoBasketItem[] {
  const { basketItems } = usePektoBasket();
  const { missedPrice2ProductIds, setMissedPrice2ProductIds } = usePektoMissedPrice2ProductIds();
  const { resetPektoCheckoutSlice } = usePektoCheckoutActions();

  useEffect(() => {
    if (missedPrice2ProductIds.length > 0) return;
    const ids = basketItems.filter(isProductWithMissedPrice2).map(({ productId }) => productId);
    if (ids.length > 0) setMissedPrice2ProductIds(ids);
  }, [basketItems, missedPrice2ProductIds, setMissedPrice2ProductIds]);
  useEffect(() => resetPektoCheckoutSlice, [resetPektoCheckoutSlice]);

  return basketItems.filter(
    (line) =>
      isProductWithMissedPrice2(line) ||
      Boolean(line.missedPromotions?.length) ||
      missedPrice2ProductIds.includes(line.productId),
  );
}
