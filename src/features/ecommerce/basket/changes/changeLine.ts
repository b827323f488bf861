import type { OrderUnit } from '@/api/schema/enums';
import type { CartTracking } from '../analytics/cartEvents';
import type { PektoBasketItem } from '../domain/basketLine';
import { getShownContext } from './basketAtServer';
import { type LineUpdate, updateLine } from './updateLine';

/** Quick taps on one line are one request. */
const PAUSE = 250;

/** The line as a tile has it. */
export type ProductInBasket = Pick<
  PektoBasketItem,
  'productId' | 'orderItemId' | 'orderUnit' | 'quantity' | 'catalogId' | 'isAvailable'
> &
  Partial<Pick<PektoBasketItem, 'name' | 'thumbnailUrl'>>;

type NewAmount = {
  orderUnit?: OrderUnit;
  /** 0 takes the line out. */
  quantity: number;
  tracking?: CartTracking;
  /** Prices are on the screen. */
  shouldUpdateBasketPrice?: boolean;
  shouldCheckPrinceIncrease?: boolean;
  /** Other taps may follow. */
  isHeld?: boolean;
  isSilent?: boolean;
};

/** Shows another amount at once. Gives the change, and what was asked for should it have to be asked again. */
export function changeLine(
  line: ProductInBasket,
  {
    orderUnit = line.orderUnit,
    quantity,
    tracking,
    shouldUpdateBasketPrice = false,
    shouldCheckPrinceIncrease = false,
    isHeld = false,
    isSilent = false,
  }: NewAmount,
) {
  const update: LineUpdate = {
    productId: line.productId,
    orderItemId: line.orderItemId,
    catalogId: line.catalogId || getShownContext()?.catalogId || '',
    name: line.name,
    thumbnailUrl: line.thumbnailUrl,
    orderUnit,
    quantity,
    isUnitChanged: orderUnit !== line.orderUnit,
    shouldUpdateBasketPrice,
    shouldCheckPrinceIncrease,
    isProductAvailable: quantity > 0 || line.isAvailable !== false,
    isSilent,
    tracking,
  };
  return { update, ...updateLine(update, isHeld ? { holdFor: PAUSE } : {}) };
}
