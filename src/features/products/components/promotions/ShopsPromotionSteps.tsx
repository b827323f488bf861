import { formatQuantityAmount } from '@/app/numbers/formatQuantity';
import { raiseToDecimals } from '@/app/numbers/precision';
import { useTranslation } from '@/i18n/useTranslation';
import { getReadablePromo } from '@/theme/readablePromo';
import { useThemedStyles } from '@/theme/themedStyles';
import type { CountedLine } from '../../domain/countedLine';
import type { PromotionLine } from '../../domain/promotionLine';
import { getPromotionProgress } from '../../domain/promotionProgress';
import { definePromoCondition } from '../../domain/promotionTexts';
import { ShopsPromotionStep } from './ShopsPromotionStep';

type ShopsPromotionStepsProps = {
  promoSteps: readonly PromotionLine[];
  /** All of the list or the basket. */
  lines: readonly CountedLine[];
};

/** How far the customer is with each tier of a promotion over several products. */
export function ShopsPromotionSteps({ promoSteps, lines }: ShopsPromotionStepsProps) {
  const { t } = useTranslation();
  const { isDark, theme } = useThemedStyles();
  return promoSteps.map((step, index) => {
    const { minQuantity, promotionId, promotionValue } = step;
    const { quantity, amountLeft, isReached } = getPromotionProgress(lines, step);
    const next = promoSteps[index + 1];
    const isPassed = next && isReached && quantity >= next.minQuantity;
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
          text: t('pekto:Promotions.Combine.AmountLeft', {
            amount: formatQuantityAmount(raiseToDecimals(amountLeft)),
          }),
        }}
      />
    );
  });
}
