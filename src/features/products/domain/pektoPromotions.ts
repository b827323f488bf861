/*
 * Turns web shop promotions into the lines that the app shows, both for products and for what a
 * basket line just missed. Both routes use createLine, which writes the discount as text, so later
 * code needs no discount type. The product route adds dates and shop details and then drops lines
 * without text, gifts excepted; the basket route filters nothing.
 */
import type { PektoBasketItemFragment, PektoPromoFragment } from '@/api/schema';
import {
  PektoDiscountType,
  PektoPromotionUnit,
  PromotionLimitUnit,
  PromotionType,
} from '@/api/schema/enums';
import type { PromotionLine } from './promotionLine';
import { showBenefit } from './storeProduct';

type Promotion = Omit<PektoPromoFragment, 'startDate' | 'endDate'> &
  Partial<Pick<PektoPromoFragment, 'startDate' | 'endDate'>>;

/** A gift needs no discount to be one; any other promotion without a discount has nothing to say. */
export const mapPektoPromotionsToProductPromotions = (
  promotions?: readonly Promotion[] | null,
): PromotionLine[] =>
  (promotions ?? [])
    .map((promotion) => ({
      ...createLine(promotion),
      hasMultipleProducts: promotion.hasMultipleProducts,
      isOnlineOnly: promotion.isOnlineOnly,
      shopName: promotion.shopName,
      version: promotion.version,
      startDate: promotion.startDate,
      endDate: promotion.endDate,
    }))
    .filter(
      ({ promotionValue, promotionType }) =>
        promotionValue || promotionType === PromotionType.FreeProduct,
    );

type MissedPromotion = NonNullable<PektoBasketItemFragment['missedPromotions']>[number];

/** What a basket line would have given with a little more in it. */
export const mapPektoMissedPromotionToProductPromotion = (
  promotion: MissedPromotion,
): PromotionLine => createLine(promotion);

/**
 * showBenefit prefers an amount, so a percentage is passed with null before it: 12.5 gives "12,5%"
 * as Percentage and "€ 12,50" with another type or none.
 */
const createLine = ({
  discount,
  discountType,
  minQuantity,
  promotionId,
  promotionType,
  promotionUnit,
}: Promotion | MissedPromotion): PromotionLine => ({
  promotionValue:
    (discountType === PektoDiscountType.Percentage
      ? showBenefit(null, discount)
      : showBenefit(discount)) ?? '',
  minQuantity: minQuantity ?? 1,
  promotionUnit: LIMIT_UNITS[promotionUnit ?? PektoPromotionUnit.Amount],
  isPrice2: false,
  promotionId,
  promotionType,
});

/**
 * The Record type demands an entry for each unit, so a new enum value fails to compile until it is
 * mapped here.
 */
const LIMIT_UNITS: Record<PektoPromotionUnit, PromotionLimitUnit> = {
  [PektoPromotionUnit.Amount]: PromotionLimitUnit.Amount,
  [PektoPromotionUnit.Piece]: PromotionLimitUnit.Unit,
  [PektoPromotionUnit.Weight]: PromotionLimitUnit.Weight,
};
