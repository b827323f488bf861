import { PromotionLimitUnit, PromotionType } from '@/api/schema/enums';
import type { PromotionLine } from './promotionLine';

/** 10 % from two pieces, unless a test says otherwise. */
export const makePromotion = (fields: Partial<PromotionLine> = {}): PromotionLine => ({
  promotionValue: '10%',
  minQuantity: 2,
  promotionUnit: PromotionLimitUnit.Unit,
  isPrice2: false,
  promotionId: '1',
  promotionType: PromotionType.PercentualDiscount,
  ...fields,
});
