import { type CountedLine, countLine, type YeltoBasicProduct } from '@/features/products';
import type { PektoBasketItem } from './basketLine';

/** A line as promotions count it. Of what is sold by weight only the product says what a piece weighs. */
export const countBasketLine = (
  { productId: id, conversionFactor: packSize, quantity, orderUnit, totalPrice }: PektoBasketItem,
  promotionIds: readonly string[],
  product?: YeltoBasicProduct,
): CountedLine => ({
  ...countLine({ ...product, id, packSize }, quantity, orderUnit),
  promotionIds,
  Amount: totalPrice ?? 0,
});
