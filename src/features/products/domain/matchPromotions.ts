import { OrderUnit } from '@/api/schema/enums';
import { fixNumberPrecisionErrors, roundToDecimal } from '@/app/numbers/precision';
import type { MatchedPromotionLine, PromotionLine } from './promotionLine';

type Quantity = number | null | undefined;

/**
 * Which promotions a quantity reaches, and which is the best of them. The highest minimum wins, whatever promotion it
 * belongs to; a second price stands beside them and never makes a tier a passed one.
 */
export function calculateMatchedPromotions(
  promotions: readonly PromotionLine[],
  orderUnit: OrderUnit,
  quantity?: Quantity,
  packSize?: Quantity,
): MatchedPromotionLine[] {
  const lines = promotions.map((promotion) => ({
    ...promotion,
    calculatedMinQuantity: getCalculatedMinQuantity(promotion, orderUnit, packSize),
    orderUnit,
    packSize,
  }));
  // Quantities grow in steps of 0.1, which leaves noise behind.
  const reached = quantity ? fixNumberPrecisionErrors(quantity) : -Infinity;
  const isMatched = (line: (typeof lines)[number]) => line.calculatedMinQuantity <= reached;
  const topMinimum = Math.max(
    ...lines
      .filter((line) => !line.isPrice2 && isMatched(line))
      .map(({ calculatedMinQuantity }) => calculatedMinQuantity),
  );
  return lines.map((line) => {
    const matched = isMatched(line);
    const isTop = line.isPrice2 || line.calculatedMinQuantity === topMinimum;
    return { ...line, matched, highest: matched && isTop };
  });
}

/** The minimum in the unit in which the customer orders. */
function getCalculatedMinQuantity(
  { minQuantity, minQuantityInKilos, minQuantityInPieces }: PromotionLine,
  orderUnit: OrderUnit,
  packSize: Quantity,
): number {
  if (orderUnit === OrderUnit.Weight && minQuantityInKilos) return minQuantityInKilos;
  if (orderUnit === OrderUnit.Piece && minQuantityInPieces) return minQuantityInPieces;
  if (orderUnit === OrderUnit.Pack && packSize) return Math.ceil(minQuantity / packSize);
  return orderUnit === OrderUnit.Piece ? roundToDecimal(minQuantity, 0) : minQuantity;
}
