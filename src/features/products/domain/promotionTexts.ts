/*
 * Puts into words from when a promotion applies and up to where. Both labels format the quantity
 * for display but pass the plain number to definePromoUnit as the count, from which the
 * translation can pick singular or plural.
 */
import { PromotionLimitUnit, PromotionType } from '@/api/schema/enums';
import { formatQuantityAmount } from '@/app/numbers/formatQuantity';
import { translate } from '@/i18n/engine';
import type { PromotionLine } from './promotionLine';

type Condition = Pick<PromotionLine, 'minQuantity' | 'promotionType' | 'promotionUnit'>;

/** "from 2 Pieces", or "at 2 Pieces" where the discount comes once. */
export const definePromoCondition = ({ minQuantity, promotionType, promotionUnit }: Condition) =>
  translate(
    promotionType === PromotionType.FlatDiscount
      ? 'Product.Promotions.Condition.FlatDiscount'
      : 'Product.Promotions.Condition.PercentualDiscount',
    {
      minQuantity: formatQuantityAmount(minQuantity),
      promotionUnit: definePromoUnit({ count: minQuantity, promotionUnit }),
    },
  );

/**
 * A maximum of 0 counts as no limit, just like null, and so does a maximum without a unit.
 */
type Limit = {
  maxQuantity?: number | null;
  promotionUnit?: PromotionLimitUnit | null;
};

/** "to 6 Pieces"; empty without a limit. */
export const getMaxQuantityLabel = ({ maxQuantity, promotionUnit }: Limit) =>
  maxQuantity && promotionUnit
    ? translate('Product.Promotions.Condition.MaxQuantity', {
        maxQuantity: formatQuantityAmount(maxQuantity),
        promotionUnit: definePromoUnit({ count: maxQuantity, promotionUnit }),
      })
    : '';

/**
 * Local to these texts and not the Unit enum of the schema. The value of promotionUnit is part of
 * the translation key, so each one needs a LongName text.
 */
type Unit = { count: number; promotionUnit: PromotionLimitUnit };

/** "Piece", "Pieces", "Kg", "euro" */
export const definePromoUnit = ({ count, promotionUnit }: Unit) =>
  translate(`Product.Promotions.Unit.${promotionUnit}.LongName`, { count });
