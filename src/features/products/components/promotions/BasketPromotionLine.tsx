/*
 * Picks one message for a basket line, in fixed order: the discount already given, then the notice
 * of an expired promotion, then the product's own promotion text. A discount is handed to
 * DiscountLine; a text gets a pill here, whose colours depend on the promotion ids. With none of
 * these it renders nothing.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';
import type { PektoBasketItemFragment } from '@/api/schema';
import { formatPriceAmount } from '@/app/numbers/formatPrice';
import { isValidString } from '@/app/text/isString';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';
import { DiscountLine } from './DiscountLine';

type BasketPromotionLineProps = {
  product?: Partial<
    Pick<
      PektoBasketItemFragment,
      | 'appliedPromotionsTotalDiscount'
      | 'promoLine'
      | 'serviceCostPromoId'
      | 'homeDeliveryCostPromoId'
    >
  >;
  /** Says that a promotion is over; it goes before what the product itself says. */
  expiredPromoLine?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** What a basket line has earned, or still could. */
export function BasketPromotionLine({
  product,
  expiredPromoLine,
  containerStyle,
}: BasketPromotionLineProps) {
  const { styles } = useThemedStyles(themedStyles);
  const discount = product?.appliedPromotionsTotalDiscount ?? 0;
  // A missing discount was turned into 0 above, so null and 0 both fall through to the texts.
  if (discount > 0) {
    return (
      <DiscountLine
        amount={formatPriceAmount({ amount: discount })}
        containerStyle={containerStyle}
      />
    );
  }
  // With || an empty notice also gives way to the product's text; ?? would let it through and hide
  // the line.
  const text = expiredPromoLine || product?.promoLine;
  if (!text) return null;
  // One of the two ids is enough. They change only the colours, never the text, and do so for an
  // expired notice too.
  const isFreeCost =
    isValidString(product?.serviceCostPromoId) || isValidString(product?.homeDeliveryCostPromoId);
  return (
    <View style={[styles.pill, isFreeCost && styles.freeCost, containerStyle]}>
      <Text.Subtext style={isFreeCost ? styles.freeCostText : styles.missedText}>
        {text}
      </Text.Subtext>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  pill: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.s,
    borderRadius: borderRadius.s,
    backgroundColor: colors.colorPromo200,
  },
  // On a tint the usual shades are too faint to read.
  missedText: { color: colors.colorPromo600 },
  freeCost: { backgroundColor: colors.colorPrimary200 },
  freeCostText: { color: colors.colorPrimary800 },
}));
