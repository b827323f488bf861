import { OrderUnit, PektoPromotionUnit } from '@/api/schema/enums';
import {
  countBasketLine,
  type PektoBasketItem,
  isConsiderMissedPrice2,
} from '@/features/ecommerce/basket';
import {
  getPromotionProgress,
  mapPektoMissedPromotionToProductPromotion,
} from '@/features/products';

/** What brings a line to its promotion or second price. */
export type Completion = { orderUnit: OrderUnit; quantity: number; missing: number };

/** Sums of tenths come out a little off. */
const withoutNoise = (value: number) => Math.round(value * 1e7) / 1e7;

type Threshold = {
  productOrderUnit: OrderUnit;
  promotionQuantity: number;
  promotionUnit: PektoPromotionUnit | null | undefined;
  unitPrice: number;
};

/** A promotion begins with so many pieces or kilos, or with an amount in euros. */
export function getPromoQuantityAndOrderUnitRequired({
  productOrderUnit,
  promotionQuantity: quantity,
  promotionUnit,
  unitPrice,
}: Threshold): { orderUnit: OrderUnit; quantity: number } {
  if (promotionUnit === PektoPromotionUnit.Piece) return { orderUnit: OrderUnit.Piece, quantity };
  if (promotionUnit === PektoPromotionUnit.Weight) return { orderUnit: OrderUnit.Weight, quantity };
  const needed = unitPrice > 0 ? quantity / unitPrice : 0;
  return productOrderUnit === OrderUnit.Weight
    ? { orderUnit: OrderUnit.Weight, quantity: Math.round(withoutNoise(needed * 10)) / 10 }
    : { orderUnit: OrderUnit.Piece, quantity: Math.ceil(withoutNoise(needed)) };
}

/** Nothing when there is nothing left to gain. The nearer offer comes first: second price or promotion. */
export function getCompletion(
  line: PektoBasketItem,
  basketItems: readonly PektoBasketItem[],
): Completion | undefined {
  const others = basketItems.filter(({ productId }) => productId !== line.productId);
  const offers = [isConsiderMissedPrice2(line) && reachPrice2(line), reachPromotion(line, others)];
  return offers.find((offer) => offer && offer.missing > 0) || undefined;
}

function reachPrice2(line: PektoBasketItem): Completion | undefined {
  const quantity = line.missedPrice2?.minQuantity;
  if (!quantity || line.appliedPromotionsTotalDiscount) return undefined;
  return {
    orderUnit: line.orderUnit,
    quantity,
    missing: withoutNoise(quantity - line.quantity),
  };
}

/** What misses the same promotion counts along. */
function reachPromotion(
  line: PektoBasketItem,
  others: readonly PektoBasketItem[],
): Completion | undefined {
  const [promotion] = line.missedPromotions ?? [];
  if (!promotion) return undefined;
  const { amountLeft } = getPromotionProgress(
    others.map((other) =>
      countBasketLine(other, other.missedPromotions?.map(({ promotionId }) => promotionId) ?? []),
    ),
    mapPektoMissedPromotionToProductPromotion(promotion),
  );
  const target = getPromoQuantityAndOrderUnitRequired({
    productOrderUnit: line.orderUnit,
    promotionQuantity: amountLeft,
    promotionUnit: promotion.promotionUnit,
    unitPrice: line.basePrice ?? 0,
  });
  const present = line.quantity * (line.conversionFactor || 1);
  return { ...target, missing: withoutNoise(target.quantity - present) };
}
