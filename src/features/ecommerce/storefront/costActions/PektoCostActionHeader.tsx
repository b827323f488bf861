import { View } from 'react-native';
import { richTextToPlainText } from '@/app/text/richTextToPlainText';
import { formatQuantityAmount } from '@/app/numbers/formatQuantity';
import { raiseToDecimals } from '@/app/numbers/precision';
import { PromotionType } from '@/api/schema/enums';
import {
  definePromoCondition,
  definePromoUnit,
  getPromotionProgress,
  type PromotionLine,
  ShopsPromotionStep,
  ShopsPromotionValidityListItem,
} from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import { getReadablePrimary } from '@/theme/readablePrimary';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { StickyHeader } from '@/ui/headers/StickyHeader';
import { Text } from '@/ui/text/Text';
import { type PromotedProducts, useLinesInPromotion } from '../promotions/useLinesInPromotion';
import { PektoCostActionTypes } from './costActionKinds';

type PektoCostActionHeaderProps = Omit<PromotedProducts, 'promotionId'> & {
  title?: string | null;
  /** A document of the content service. */
  description?: unknown;
  /** Its first tier: there is just one. */
  promotion: PromotionLine;
  type: PektoCostActionTypes;
  startDate: string;
  endDate: string;
};

/** What the action is about, and how far the basket is from it. */
export function PektoCostActionHeader({
  title,
  description,
  promotion,
  type,
  startDate,
  endDate,
  productIds,
  products,
}: PektoCostActionHeaderProps) {
  const { t } = useTranslation();
  const { styles, isDark, theme } = useThemedStyles(themedStyles);
  const { minQuantity, promotionId, promotionUnit, promotionType } = promotion;
  const lines = useLinesInPromotion({ promotionId, productIds, products });
  const { quantity, amountLeft } = getPromotionProgress(lines, promotion);
  const benefit = t(
    type === PektoCostActionTypes.ServiceCostAction
      ? 'pekto:ServiceCostAction.Details.PromotionText'
      : 'pekto:HomeDeliveryCostAction.Details.PromotionText',
  );
  const unitName = definePromoUnit({ count: amountLeft, promotionUnit });
  return (
    <StickyHeader stickyHeaderIndex={1}>
      {title && description ? (
        <View style={styles.about}>
          <Text.Body>{title}</Text.Body>
          <Text.Subtext style={styles.description}>{richTextToPlainText(description)}</Text.Subtext>
        </View>
      ) : (
        <ShopsPromotionValidityListItem
          label={t('pekto:ServiceCostActions.Details.ValidUntil', { from: startDate, to: endDate })}
        />
      )}
      <ShopsPromotionStep
        promotionValue={benefit}
        condition={definePromoCondition({
          minQuantity,
          promotionUnit,
          promotionType: promotionType ?? PromotionType.FlatDiscount,
        })}
        minQuantity={minQuantity}
        countProductsWithPromotion={quantity}
        color={getReadablePrimary(theme.colors, isDark)}
        accessibilityLabel={`${benefit} ${definePromoCondition(promotion)}`}
        accessibilityValue={{
          text: t('pekto:ServiceCostAction.Details.AmountLeft', {
            amount: `${formatQuantityAmount(raiseToDecimals(amountLeft))} ${unitName}`,
          }),
        }}
      />
    </StickyHeader>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  about: {
    gap: spacing.xs,
    padding: spacing.m,
    borderBottomWidth: 1,
    borderBottomColor: colors.colorNeutral200,
    backgroundColor: colors.colorNeutral000,
  },
  description: { color: colors.colorNeutral600 },
}));
