import { memo } from 'react';
import { Platform, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { formatPriceAmount, formatPriceAmountToParts } from '@/app/numbers/formatPrice';
import { fixNumberPrecisionErrors } from '@/app/numbers/precision';
import { useTranslation } from '@/i18n/useTranslation';
import { FontStyles } from '@/theme/fontStyles';
import { getReadablePromo } from '@/theme/readablePromo';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { HIDDEN_FROM_SCREEN_READERS } from '@/ui/accessibility/hiddenFromScreenReaders';
import { Text } from '@/ui/text/Text';
import type { ProductPrice } from '../../domain/product';

export type PriceLabelProps = {
  price: ProductPrice;
  /** The price per kilogram, litre …, by which products compare. */
  showUnitPrice?: boolean;
  /** Spreads both prices over the full width. */
  isDetailView?: boolean;
  accessible?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  unitPriceStyle?: StyleProp<TextStyle>;
};

/** The price as it stands on the shelf: large euros, small cents, no currency. */
export const PriceLabel = memo(function PriceLabel({
  price,
  showUnitPrice = true,
  isDetailView = false,
  accessible = true,
  containerStyle,
  unitPriceStyle,
}: PriceLabelProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { basePrice, isRedPrice, measurementUnit, measurementUnitPrice, referencePrice } = price;
  if (typeof basePrice !== 'number' || Number.isNaN(basePrice)) return null;

  const unit = price.unit ?? undefined;
  const [euros, cents] = formatPriceAmountToParts({ amount: basePrice, config: WITHOUT_CURRENCY });
  const red = isRedPrice && styles.red;
  const spoken = accessibilityProps(
    {
      accessible: true,
      // Without a unit it is the price of a whole basket line: of two pieces, or half a kilo.
      accessibilityLabel: unit
        ? `${fixNumberPrecisionErrors(basePrice)} ${t(`accessibility:Global.ProductUnit.${unit}`)}`
        : formatPriceAmount({ amount: basePrice }),
    },
    // Its name stands for the three texts in it.
    'img',
  );
  const prices = (
    <View style={[styles.row, isDetailView && styles.spread, containerStyle]}>
      <View {...(accessible ? spoken : HIDDEN_FROM_SCREEN_READERS)} style={styles.base}>
        <Text.Body style={[styles.euros, red]}>{euros}</Text.Body>
        <Text.Body style={[styles.cents, red]}>{cents}</Text.Body>
        {unit && (
          <Text.Body medium style={[styles.unit, red]}>
            /{t(`Global.ProductUnit.${unit}`)}
          </Text.Body>
        )}
      </View>
      {showUnitPrice && measurementUnit && Boolean(measurementUnitPrice) && (
        <Text.Subtext style={[styles.unitPrice, red, unitPriceStyle]}>
          {formatPriceAmount({ amount: measurementUnitPrice!, config: WITHOUT_CURRENCY })}/
          {t(`Global.MeasurementUnit.${measurementUnit}`)}
        </Text.Subtext>
      )}
    </View>
  );
  if (!referencePrice) return prices;
  return (
    <View>
      {prices}
      <Text.Label {...FITTED_LINE} style={styles.reference}>
        {`${t('dkm:Stores.Assortment.Price.ReferencePrice.BodyCopy')} `}
        {formatPriceAmount({ amount: referencePrice })}
        {unit && `/${t(`Global.MeasurementUnit.${unit}`)}`}
      </Text.Label>
    </View>
  );
});

/** A browser can't shrink a text, and a price that is cut off says nothing: there it may take two lines. */
const FITTED_LINE = Platform.OS !== 'web' && { numberOfLines: 1, adjustsFontSizeToFit: true };

const WITHOUT_CURRENCY = { withoutCurrency: true };

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }, isDark) => ({
  // On a narrow screen, or with large letters, the second price takes a line of its own.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: spacing.m,
  },
  spread: { justifyContent: 'space-between' },
  base: { flexDirection: 'row', alignItems: 'baseline' },
  euros: {
    ...FontStyles.fontStyleBodyMedium,
    fontSize: FontStyles.fontStyleHeader3.fontSize,
    lineHeight: 28,
    backgroundColor: colors.colorNeutral000,
  },
  cents: {
    ...FontStyles.fontStyleBodyMedium,
    alignSelf: 'flex-start',
    fontSize: FontStyles.fontStyleSubtext.fontSize,
    lineHeight: 15,
    backgroundColor: colors.colorNeutral000,
  },
  unit: { backgroundColor: colors.colorNeutral000 },
  unitPrice: {
    lineHeight: 16,
    color: colors.colorNeutral600,
    backgroundColor: colors.colorNeutral000,
  },
  red: { color: getReadablePromo(colors, isDark) },
  reference: { marginRight: spacing.s, color: colors.colorNeutral600 },
}));
