import type { OrderUnit } from '@/api/schema/enums';
import { fixNumberPrecisionErrors } from '@/app/numbers/precision';
import type { YeltoBasicProduct } from '@/features/products';
import type { CartTracking } from '../analytics/cartEvents';
import type { PektoBasketItem } from '../domain/basketLine';
import { generateTemporaryBasketItem } from '../domain/temporaryLine';
import { addToBasket } from './addToBasket';
import { findLine, getShownBasket, getShownContext } from './basketAtServer';

export type WantedProduct = {
  product: YeltoBasicProduct;
  orderUnit: OrderUnit;
  quantity: number;
  tracking?: CartTracking;
  /** Prices are on the screen. */
  shouldUpdateBasketPrice?: boolean;
};

/** Puts a product into the basket, where it shows at once. */
export function addProduct({
  product,
  orderUnit,
  quantity,
  tracking,
  shouldUpdateBasketPrice = false,
}: WantedProduct) {
  const catalogId = product.catalogId ?? getShownContext()?.catalogId ?? '';
  const basket = getShownBasket();
  const present = findLine(basket, product.id);
  return addToBasket({
    catalogId,
    productId: product.id,
    orderUnit,
    quantity,
    line: generateTemporaryBasketItem({
      product,
      catalogId,
      orderUnit,
      quantity: fixNumberPrecisionErrors(quantity + countPresent(present, orderUnit)),
    }),
    isNewLine: !present,
    // Where nothing is shown yet, only the server's basket can show it.
    shouldUpdateBasketPrice: shouldUpdateBasketPrice || !basket?.pektoBasket,
    product,
    tracking,
  });
}

/** The server adds to what is there. What was ordered in another unit only the server can convert. */
const countPresent = (present: PektoBasketItem | undefined, orderUnit: OrderUnit) =>
  present?.orderUnit === orderUnit ? present.quantity : 0;
