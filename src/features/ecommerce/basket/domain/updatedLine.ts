import { OrderUnit, PektoArticlePriceUnit } from '@/api/schema/enums';
import { fixNumberPrecisionErrors } from '@/app/numbers/precision';
import type { PektoBasketItem } from './basketLine';

type Update = {
  updatedItem: Partial<PektoBasketItem>;
  basketItem: PektoBasketItem;
};

/** The line with another quantity, and what that will cost unless the update says so. */
export const mapUpdatedBasketItemToBasketItem = ({
  updatedItem,
  basketItem,
}: Update): PektoBasketItem => ({
  ...basketItem,
  ...updatedItem,
  totalPrice: updatedItem.totalPrice ?? estimateTotal({ updatedItem, basketItem }),
});

function estimateTotal({ updatedItem, basketItem }: Update) {
  const quantity = updatedItem.quantity ?? 0;
  const { basePrice, articlePriceUnit, conversionFactor, totalPrice } = basketItem;
  const isSameUnit = (updatedItem.orderUnit ?? basketItem.orderUnit) === basketItem.orderUnit;
  // The price counts by the kilo but the quantity in pieces: only the old total tells what a piece weighs.
  const isWeighedPiece =
    articlePriceUnit === PektoArticlePriceUnit.Kilogram && basketItem.orderUnit === OrderUnit.Piece;
  const total =
    isWeighedPiece && isSameUnit && totalPrice && basketItem.quantity
      ? (totalPrice / basketItem.quantity) * quantity
      : (basePrice || 0) * quantity * (conversionFactor || 1);
  return fixNumberPrecisionErrors(total);
}
