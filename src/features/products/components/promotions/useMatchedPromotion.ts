import { formatQuantityAmount } from '@/app/numbers/formatQuantity';
import { useTranslation } from '@/i18n/useTranslation';
import { getReadablePromo } from '@/theme/readablePromo';
import { useThemedStyles } from '@/theme/themedStyles';
import type { MatchedPromotionLine } from '../../domain/promotionLine';
import { definePromoCondition, definePromoUnit } from '../../domain/promotionTexts';

/** What a line says beside the quantity that the customer has. */
export function useMatchedPromotion(
  promotion: MatchedPromotionLine,
  currentQuantity?: number | null,
) {
  const { t } = useTranslation();
  const { isDark, theme } = useThemedStyles();
  const { promotionValue, promotionUnit, isPrice2, orderUnit, packSize, matched, highest } =
    promotion;
  const quantityToAdd = formatQuantityAmount(
    defineQuantityToAdd(promotion.calculatedMinQuantity, currentQuantity),
  );
  return {
    promotionValue: isPrice2
      ? `${promotionValue}/${definePromoUnit({ count: 1, promotionUnit })}`
      : `-${promotionValue}`,
    minQuantityLabel: definePromoCondition(promotion),
    promotionButtonTitle: `+ ${quantityToAdd} ${t(`Product.Promotions.Unit.${orderUnit}.ShortName`, { packSize })}`,
    promoTextColor:
      matched && !highest ? theme.colors.colorNeutral600 : getReadablePromo(theme.colors, isDark),
  };
}

const defineQuantityToAdd = (minimum: number, quantity?: number | null) =>
  quantity ? Number((minimum - quantity).toFixed(2)) : minimum;
