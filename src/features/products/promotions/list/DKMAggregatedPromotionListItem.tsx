/*
 * Draws one row for a promotion: the picture and name of its best-selling product, the steps of
 * the offer and the number of linked articles. The row holds no state; a press hands the
 * promotion's id to the caller, which decides what to open. Missing product data leaves gaps in
 * the row but doesn't keep it from being drawn.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { isNonEmptyArray } from '@/app/helpers/lists';
import { isValidString } from '@/app/text/isString';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityHelpers } from '@/ui/accessibility/textSize';
import { Pressable } from '@/ui/buttons/Pressable';
import { ProductIconSize, ProductImage } from '@/ui/products/ProductImage';
import { Text } from '@/ui/text/Text';
import { ProductTilePromotions } from '../../components/promotions/ProductTilePromotions';
import { getPromotionSteps, type AggregatedPromotion } from '../aggregatedPromotion';

type DKMAggregatedPromotionListItemProps = {
  promotion: AggregatedPromotion;
  /**
   * Takes the id, so a list can give the same function to all rows. The memo below depends on
   * that: a new function on each render would draw the rows again.
   */
  onPress: (promotionId: string) => void;
};

/** A promotion over several products; the one that sells best stands for it. */
export const DKMAggregatedPromotionListItem = memo(function DKMAggregatedPromotionListItem({
  promotion,
  onPress,
}: DKMAggregatedPromotionListItemProps) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  // Makes the limit of two lines for the name depend on the accessibility settings for text.
  const { accessibleNumberOfLines } = useAccessibilityHelpers();
  const { highestSalesRankProduct, linkedTechnicalArticleNumbers, promotionId } = promotion;
  // Without a best-selling product both are undefined: the image gets no source and the name stays
  // blank.
  const { imageUrl, name } = highestSalesRankProduct ?? {};
  // An empty result leaves the offers out, and the footer follows the name directly.
  const steps = getPromotionSteps(promotion);
  return (
    <Pressable accessibilityRole="button" onPress={() => onPress(promotionId)} style={styles.row}>
      <ProductImage
        source={isValidString(imageUrl) ? { uri: imageUrl } : undefined}
        size={ProductIconSize.Large}
      />
      <View style={styles.texts}>
        <Text.Subtext numberOfLines={accessibleNumberOfLines(2)} style={styles.name}>
          {name}
        </Text.Subtext>
        {isNonEmptyArray(steps) && <ProductTilePromotions isHorizontal promotions={steps} />}
        <View style={styles.footer}>
          <View style={styles.pill}>
            <Text.Label medium style={styles.count}>
              {linkedTechnicalArticleNumbers?.length ?? 0}
            </Text.Label>
          </View>
          <Text.Label medium style={styles.variants}>
            {t('Product.Promotions.Variants')}
          </Text.Label>
          <Icon source="FunctionalChevronRight" color={theme.colors.colorNeutral500} />
        </View>
      </View>
    </Pressable>
  );
});

/**
 * The texts take the width that the picture leaves, so long names wrap inside the row. In the
 * footer the variants label grows in the same way and pushes the chevron to the far end.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  row: {
    flexDirection: 'row',
    gap: spacing.m,
    padding: spacing.m,
    backgroundColor: colors.colorNeutral000,
    borderBottomWidth: 1,
    borderBottomColor: colors.colorNeutral200,
  },
  texts: { flex: 1 },
  name: { marginBottom: spacing.s, paddingRight: spacing.s },
  // The offers above leave room for a price.
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    marginTop: -spacing.s,
  },
  pill: {
    paddingVertical: spacing.xxs,
    paddingHorizontal: spacing.s,
    borderRadius: borderRadius.max,
    backgroundColor: colors.colorPromo500,
  },
  count: { color: colors.white },
  variants: { flex: 1 },
}));
