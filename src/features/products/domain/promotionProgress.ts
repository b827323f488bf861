import { fixNumberPrecisionErrors } from '@/app/numbers/precision';
import type { CountedLine } from './countedLine';
import type { PromotionLine } from './promotionLine';

/** How much a list or a basket brings towards a tier, and how much is missing, in the tier's own unit. */
export function getPromotionProgress(
  lines: readonly CountedLine[],
  {
    promotionId,
    promotionUnit,
    minQuantity,
  }: Pick<PromotionLine, 'promotionId' | 'promotionUnit' | 'minQuantity'>,
) {
  const quantity = fixNumberPrecisionErrors(
    lines
      .filter(({ promotionIds }) => promotionIds.includes(promotionId))
      .reduce((total, line) => total + line[promotionUnit], 0),
  );
  return {
    quantity,
    amountLeft: fixNumberPrecisionErrors(Math.max(0, minQuantity - quantity)),
    isReached: quantity > 0 && quantity >= minQuantity,
  };
}
