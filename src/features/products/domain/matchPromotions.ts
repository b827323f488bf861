import type { OrderUnit } from '@/api/schema/enums';
import { type CountableProduct, type CountedLine, countLine, getQuantityFor } from './countedLine';
import type { MatchedPromotionLine, PromotionLine } from './promotionLine';
import { getPromotionProgress } from './promotionProgress';

export type PromotedLine = {
  product: CountableProduct;
  orderUnit: OrderUnit;
  /** On the list or in the basket. */
  quantity?: number | null;
  /**
   * All that is there, since other products may count along. Until they are known nobody can say what a promotion
   * over several products still needs.
   */
  lines?: readonly CountedLine[];
};

/**
 * Which promotions of a product are reached, and which is the best of them. The highest minimum wins, whatever promotion
 * it belongs to; a second price stands beside them and never makes a tier a passed one.
 */
export function calculateMatchedPromotions(
  promotions: readonly PromotionLine[],
  { product, orderUnit, quantity, lines }: PromotedLine,
): MatchedPromotionLine[] {
  const own = {
    ...countLine(product, quantity ?? 0, orderUnit),
    promotionIds: promotions.map(({ promotionId }) => promotionId),
  };
  const others = lines?.filter(({ productId }) => productId !== product.id) ?? [];
  const matched = promotions.map((promotion) => {
    const { promotionUnit, minQuantity, hasMultipleProducts } = promotion;
    const { amountLeft, isReached } = getPromotionProgress([...others, own], promotion);
    const wanted = isReached ? minQuantity : own[promotionUnit] + amountLeft;
    return {
      ...promotion,
      orderUnit,
      packSize: product.packSize,
      matched: isReached,
      calculatedMinQuantity:
        isReached || lines || !hasMultipleProducts
          ? getQuantityFor(wanted, promotionUnit, product, orderUnit)
          : Infinity,
    };
  });
  const topMinimum = Math.max(
    ...matched
      .filter((line) => !line.isPrice2 && line.matched)
      .map(({ calculatedMinQuantity }) => calculatedMinQuantity),
  );
  return matched.map((line) => ({
    ...line,
    highest: line.matched && (line.isPrice2 || line.calculatedMinQuantity === topMinimum),
  }));
}
