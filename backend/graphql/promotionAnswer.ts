import type { Product } from '../world/products.ts';
import { minimumIn, promotionPeriod, type Promotion, type Tier } from '../world/promotions.ts';

/** A tier in its own unit; `minimum` says how much of one product reaches it. */
function answerTier(
  { from, unit, percentage, amount }: Tier,
  index: number,
  minimum?: { pieces: number; kilos: number },
) {
  return {
    benefitPercentage: percentage ?? null,
    benefitAmount: amount ?? null,
    limitUnit: unit,
    minLimit: from,
    minLimitInUnits: minimum?.pieces ?? (unit === 'Unit' ? from : null),
    minLimitInKilos: minimum?.kilos ?? (unit === 'Weight' ? from : null),
    maxLimit: null,
    defaultListUnit: unit === 'Weight' ? 'Kilogram' : 'Piece',
    sequence: index + 1,
  };
}

export function answerProductPromotion(promotion: Promotion, product: Product, price: number) {
  const benefits = promotion.tiers.map((tier, index) =>
    answerTier(tier, index, minimumIn(product, tier, price)),
  );
  return {
    ...answerPromotionFrame(promotion),
    benefits,
    benefitsV2: benefits,
    totalLinkedProducts: promotion.products.length > 1 ? promotion.products.length : 0,
  };
}

/** What a promotion says about itself, whichever way it is listed. */
export function answerPromotionFrame(promotion: Promotion) {
  const { start, end } = promotionPeriod();
  return {
    promotionId: promotion.id,
    promotionType: promotion.type,
    promotionKind: 'YELTO',
    activeStartDate: start,
    activeEndDate: end,
    publicationStartDate: start,
    publicationEndDate: end,
    benefitsV2: promotion.tiers.map((tier, index) => answerTier(tier, index)),
    hasMultipleProducts: promotion.products.length > 1,
    isPersonalized: promotion.isPersonal,
    maxTimes: null,
  };
}
