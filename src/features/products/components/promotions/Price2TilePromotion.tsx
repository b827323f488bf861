/*
 * Lays out a second price as an amount per unit followed by the quantity from which it holds. On a
 * horizontal tile the price per measurement unit is added at the other end. Font sizes come from
 * the helpers shared with the other tile promotions, so both kinds of offer keep the same scale.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { PromotionLimitUnit, Unit } from '@/api/schema/enums';
import { formatPriceAmount } from '@/app/numbers/formatPrice';
import { formatQuantityAmount } from '@/app/numbers/formatQuantity';
import { useTranslation } from '@/i18n/useTranslation';
import { getReadablePromo } from '@/theme/readablePromo';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';
import type { ProductPrice2 } from '../../domain/product';
import { definePromoUnit } from '../../domain/promotionTexts';
import { promoConditionFontSize, promoFontSize } from './tilePromotionStyles';

type Price2TilePromotionProps = {
  price2: ProductPrice2;
  isHorizontal: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** "€ 1,49/st. from 3 Pieces", and in a row the price to compare with. */
export function Price2TilePromotion({
  price2,
  isHorizontal,
  containerStyle,
}: Price2TilePromotionProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { price, unit, minQuantity, measurementPrice, measurementUnit } = price2;
  // Depends on a prop, so it can't live in the themed styles. The condition and the comparison
  // price share it and stay equally large.
  const conditionSize = { fontSize: promoConditionFontSize(isHorizontal) };
  // Only a missing minimum becomes 1; a 0 would stay 0. The same count goes into the text and into
  // the choice of the unit's word, so number and word agree.
  const count = minQuantity ?? 1;
  // Everything that isn't a piece counts as weight, a missing unit included. For pieces with a
  // minimum of 3, the condition is built from 3 and PromotionLimitUnit.Unit.
  const promotionUnit = unit === Unit.Piece ? PromotionLimitUnit.Unit : PromotionLimitUnit.Weight;
  return (
    <View style={[styles.row, containerStyle]}>
      <View style={styles.offer}>
        <Text.Body medium style={[styles.promo, { fontSize: promoFontSize(isHorizontal) }]}>
          {formatPriceAmount({ amount: price ?? 0 })}
          {unit && `/${t(`Global.ProductUnit.${unit}`)}`}
        </Text.Body>
        <Text.Label style={[styles.promo, styles.label, conditionSize]}>
          {t('Product.Promotions.Price2.Condition', {
            minQuantity: formatQuantityAmount(count),
            unit: definePromoUnit({ count, promotionUnit }),
          })}
        </Text.Label>
      </View>
      {isHorizontal && Boolean(measurementPrice) && (
        <Text.Label style={[styles.label, conditionSize]}>
          {formatPriceAmount({ amount: measurementPrice! })}
          {measurementUnit && `/${t(`Global.MeasurementUnit.${measurementUnit}`)}`}
        </Text.Label>
      )}
    </View>
  );
}

/**
 * Both levels wrap: the comparison price can drop below the offer, and within the offer the
 * condition can drop below the price. Aligning at the end lets texts of different size share a
 * bottom edge.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }, isDark) => ({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    columnGap: spacing.s,
  },
  offer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    flexShrink: 1,
    alignItems: 'flex-end',
    columnGap: spacing.xs,
  },
  promo: { color: getReadablePromo(colors, isDark) },
  label: { lineHeight: 22 },
}));
