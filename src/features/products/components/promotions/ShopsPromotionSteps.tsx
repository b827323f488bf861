import { useTranslation } from '@/i18n/useTranslation';
import { getReadablePromo } from '@/theme/readablePromo';
import { useThemedStyles } from '@/theme/themedStyles';
import type { PromotionLine } from '../../domain/promotionLine';
import { getPromotionProgress, type PromotionBasketItem } from '../../domain/promotionProgress';
import { definePromoCondition } from '../../domain/promotionTexts';
import { ShopsPromotionStep } from './ShopsPromotionStep';

type ShopsPromotionStepsProps = {
  promoSteps: readonly PromotionLine[];
  /** Those that count towards the promotion. */
  basketItemsForPromotion: readonly PromotionBasketItem[];
};

/** How far the customer is with each tier of a promotion over several products. */
export function ShopsPromotionSteps({
  promoSteps,
  basketItemsForPromotion: items,
}: ShopsPromotionStepsProps) {
  const { t } = useTranslation();
  const { isDark, theme } = useThemedStyles();
  const productIds = items.map(({ productId }) => productId);
  return promoSteps.map((step, index) => {
    const { minQuantity, promotionUnit: unit, promotionId, promotionValue } = step;
    const { quantity, amountLeft } = getPromotionProgress(items, { productIds, minQuantity, unit });
    const next = promoSteps[index + 1];
    const isPassed = next && amountLeft === 0 && quantity >= next.minQuantity;
    const condition = definePromoCondition(step);
    return (
      <ShopsPromotionStep
        key={`${index}_${promotionId}`}
        minQuantity={minQuantity}
        countProductsWithPromotion={quantity}
        promotionValue={`- ${promotionValue}`}
        condition={condition}
        color={isPassed ? theme.colors.colorNeutral600 : getReadablePromo(theme.colors, isDark)}
        accessibilityLabel={`${promotionValue} ${condition}`}
        accessibilityValue={{
          text: t('pekto:Promotions.Combine.AmountLeft', { count: amountLeft }),
        }}
      />
    );
  });
}
