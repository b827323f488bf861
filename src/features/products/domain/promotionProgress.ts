import type { PromotionLimitUnit } from '@/api/schema';
import { OrderUnit } from '@/api/schema/enums';
import { fixNumberPrecisionErrors, truncateToDecimals } from '@/app/numbers/precision';

/** A line of a list or a basket, as far as a promotion over several products counts it. */
export type PromotionBasketItem = {
  productId: string;
  /** In `orderUnit`. */
  quantity: number;
  /** Pieces in a pack, or kilograms in a piece. */
  conversionFactor?: number | null;
  totalPrice?: number | null;
  orderUnit?: OrderUnit | null;
};

type Promotion = {
  productIds: readonly string[];
  minQuantity: number;
  unit: PromotionLimitUnit;
};

/** How much of a promotion's products there is, and how much is missing, in the promotion's own unit. */
export function getPromotionProgress(
  items: readonly PromotionBasketItem[],
  { productIds, minQuantity, unit }: Promotion,
) {
  const sum = items
    .filter(({ productId }) => productIds.includes(productId))
    .reduce((total, item) => {
      const counted = total + countItem(item, unit);
      return unit === 'Amount' ? truncateToDecimals(counted) : counted;
    }, 0);
  const quantity = fixNumberPrecisionErrors(sum);
  return { quantity, amountLeft: fixNumberPrecisionErrors(Math.max(0, minQuantity - quantity)) };
}

function countItem(
  { quantity, conversionFactor, totalPrice, orderUnit }: PromotionBasketItem,
  unit: PromotionLimitUnit,
) {
  const converted = quantity * (conversionFactor ?? 1);
  switch (unit) {
    case 'Amount':
      return totalPrice ?? 0;
    case 'Weight':
      return orderUnit === OrderUnit.Piece || orderUnit === OrderUnit.Pack ? converted : quantity;
    case 'Unit':
      return orderUnit === OrderUnit.Pack ? converted : quantity;
    default:
      return 0;
  }
}
