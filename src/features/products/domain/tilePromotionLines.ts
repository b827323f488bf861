/*
 * Picks the promotion lines for a product tile and writes out the condition of each. Gifts are
 * dropped before the list is cut, so they take no place from a discount.
 */
import { PromotionType } from '@/api/schema/enums';
import type { PromotionLine, TilePromotionLine } from './promotionLine';
import { definePromoCondition } from './promotionTexts';

/**
 * The list isn't sorted, so its order decides which lines stay.
 */
const MAX_LINES = 2;

type Offers = { promotions?: readonly PromotionLine[] | null };

/** A gift has a badge of its own. */
export const generatePromotionLinesForProductTile = ({ promotions }: Offers): TilePromotionLine[] =>
  (promotions ?? [])
    .filter(({ promotionType }) => promotionType !== PromotionType.FreeProduct)
    .slice(0, MAX_LINES)
    .map((line) => ({
      promotionValue: line.promotionValue,
      condition: definePromoCondition(line),
      promotionUnit: line.promotionUnit,
      maxQuantity: line.maxQuantity,
      promotionId: line.promotionId,
      hasMultipleProducts: line.hasMultipleProducts,
    }));
