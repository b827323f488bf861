import { useMemo } from 'react';
import type { GetPektoBasketQuery } from '@/api/schema';
import { useIsSending } from '@/app/cache/changes/wiring';
import { isKnownToServer, type PektoBasketItem } from '../domain/basketLine';
import { groupBasketItemsByShopAndCategory } from '../domain/groupBasketItems';
import { getOrderLimitExceededWarningMessage } from '../domain/orderLimits';
import { withPromoLine } from '../domain/promoLine';
import { useDelayRefetchOnMutating } from './useDelayRefetchOnMutating';
import { useSelectPektoBasket } from './useSelectPektoBasket';

const NO_LINES: PektoBasketItem[] = [];

const selectBasket = ({ pektoBasket }: GetPektoBasketQuery) => pektoBasket;

/** The whole basket, as the server counts it, with the customer's latest changes in it. */
export function usePektoBasket({ isAmendingOrder = false }: { isAmendingOrder?: boolean } = {}) {
  const query = useSelectPektoBasket(selectBasket);
  const isMutating = useIsSending();
  const pektoBasket = query.data ?? undefined;
  const lines = pektoBasket?.items;
  const basketItems = useMemo(() => lines?.map(withPromoLine) ?? NO_LINES, [lines]);
  const groupedBasketItems = useMemo(
    () => groupBasketItemsByShopAndCategory(basketItems, isAmendingOrder),
    [basketItems, isAmendingOrder],
  );
  const isSomethingComing = isMutating || query.isFetching;
  return {
    basketItems,
    groupedBasketItems,
    pektoBasket,
    isLoading: query.isLoading,
    /** Nobody knows what is in it: that isn't an empty basket. */
    isUnknown: query.isLoadingError,
    isRefetching: query.isRefetching,
    /** A line that was just added is still to get its category. */
    isHydrationNeededForRenderBasket:
      isSomethingComing && basketItems.some((line) => !line.categoryName && !isKnownToServer(line)),
    refetch: useDelayRefetchOnMutating(query.refetch),
    orderLimitExceededMessage: getOrderLimitExceededWarningMessage(pektoBasket?.warnings),
  };
}
