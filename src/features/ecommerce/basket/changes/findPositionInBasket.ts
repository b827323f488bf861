import { findProductIndexInVisualizedBasket } from '../domain/findProductIndexInVisualizedBasket';
import { groupBasketItemsByShopAndCategory } from '../domain/groupBasketItems';
import { getShownBasket, getShownContext } from './basketAtServer';

/** Where a product stands on the basket's screen, from 0, for analytics. */
export function findPositionInBasket(productId: string): number {
  const lines = getShownBasket()?.pektoBasket?.items ?? [];
  const isAmending = getShownContext()?.isAmendingOrder ?? false;
  return findProductIndexInVisualizedBasket(
    groupBasketItemsByShopAndCategory(lines, isAmending),
    productId,
  );
}
