import { OrderUnit, PektoArticlePriceUnit, PektoPromotionUnit } from '@/api/schema/enums';
import { fixNumberPrecisionErrors, raiseToDecimals } from '@/app/numbers/precision';
import { isConsiderMissedPrice2, type PektoBasketItem } from '@/features/ecommerce/basket';

/** What brings a line to its promotion or second price. */
export type Completion = { orderUnit: OrderUnit; quantity: number; missing: number };

/**
 * Nothing when there is nothing left to gain. The nearer offer comes first: second price or promotion. What is missing is
 * said by the server for the basket that it has counted; what the customer has changed since is in `shown` only.
 */
export function getCompletion(
  line: PektoBasketItem,
  shown: readonly PektoBasketItem[],
  counted: readonly PektoBasketItem[] = shown,
): Completion | undefined {
  const offers = [
    isConsiderMissedPrice2(line) && reachPrice2(line),
    reachPromotion(line, shown, counted),
  ];
  return offers.find((offer) => offer && offer.missing > 0) || undefined;
}

function reachPrice2(line: PektoBasketItem): Completion | undefined {
  const quantity = line.missedPrice2?.minQuantity;
  if (!quantity || line.appliedPromotionsTotalDiscount) return undefined;
  return {
    orderUnit: line.orderUnit,
    quantity,
    missing: fixNumberPrecisionErrors(quantity - line.quantity),
  };
}

/** In the customer's own unit, but for packs: they are completed by the piece. */
function reachPromotion(
  line: PektoBasketItem,
  shown: readonly PektoBasketItem[],
  counted: readonly PektoBasketItem[],
): Completion | undefined {
  const [promotion] = line.missedPromotions ?? [];
  const { promotionId, promotionUnit, minQuantity, requiredQuantity } = promotion ?? {};
  if (!minQuantity || !requiredQuantity) return undefined;
  const members = counted.filter(({ missedPromotions }) =>
    missedPromotions?.some((missed) => missed.promotionId === promotionId),
  );
  /** What one piece or kilogram counts. */
  const getRate = (member: PektoBasketItem) => {
    const others = members
      .filter((other) => other !== member)
      .map((other) => measure(other, promotionUnit));
    const share = others.some(Number.isNaN)
      ? measure(member, promotionUnit)
      : others.reduce((left, other) => left - other, minQuantity - requiredQuantity);
    return share / getAmount(member);
  };
  const added = members.map((member) => {
    const present = shown.find(({ productId }) => productId === member.productId);
    if (present && isWeighed(present) !== isWeighed(member)) return Number.NaN;
    const more = (present ? getAmount(present) : 0) - getAmount(member);
    return more && more * getRate(member);
  });
  const left = added.reduce((missing, more) => missing - more, requiredQuantity);
  const own = members.find(({ productId }) => productId === line.productId);
  const present = getAmount(line);
  const wanted = own ? present + left / getRate(own) : Number.NaN;
  if (!Number.isFinite(wanted)) return undefined;
  const quantity = raiseToDecimals(wanted, isWeighed(line) ? 1 : 0);
  return {
    orderUnit: line.orderUnit === OrderUnit.Pack ? OrderUnit.Piece : line.orderUnit,
    quantity,
    missing: fixNumberPrecisionErrors(quantity - present),
  };
}

const isWeighed = ({ orderUnit }: PektoBasketItem) => orderUnit === OrderUnit.Weight;

/** In pieces or kilograms */
const getAmount = ({ orderUnit, quantity, conversionFactor }: PektoBasketItem) =>
  orderUnit === OrderUnit.Pack ? quantity * (conversionFactor || 1) : quantity;

/** As a promotion counts a line. No number where only the product says what a piece weighs. */
function measure(line: PektoBasketItem, unit: PektoPromotionUnit | null | undefined): number {
  const { articlePriceUnit, basePrice, totalPrice } = line;
  if (unit === PektoPromotionUnit.Piece) return isWeighed(line) ? Number.NaN : getAmount(line);
  if (unit !== PektoPromotionUnit.Weight) return totalPrice ?? Number.NaN;
  if (isWeighed(line)) return line.quantity;
  const isPaidByWeight = articlePriceUnit === PektoArticlePriceUnit.Kilogram && basePrice;
  return isPaidByWeight ? Math.round(((totalPrice ?? 0) / basePrice) * 100) / 100 : Number.NaN;
}
