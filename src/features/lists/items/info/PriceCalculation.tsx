import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';
import { InfoRows } from './InfoRows';

/** How the estimated total of a list is made. */
export function PriceCalculation() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  return (
    <>
      <Text.Body style={styles.text}>
        {t('ShoppingList.Dkm.EstimatedTotal.Info.BodyCopy')}
      </Text.Body>
      <Text.Body medium accessibilityRole="header" style={styles.text}>
        {t('ShoppingList.Dkm.EstimatedTotal.Info.Title')}
      </Text.Body>
      <InfoRows
        rows={POINTS.map(([key, icon]) => ({
          icon,
          title: t(`ShoppingList.Dkm.EstimatedTotal.${key}.Title`),
          text: t(`ShoppingList.Dkm.EstimatedTotal.${key}.BodyCopy`),
        }))}
      />
    </>
  );
}

const POINTS = [
  ['Info1', 'FunctionalPiece'],
  ['Info2', 'FunctionalWeight'],
  ['Info3', 'FunctionalStar'],
  ['Info4', 'FunctionalDiscount'],
] as const;

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  text: { paddingHorizontal: spacing.m, paddingTop: spacing.m, color: colors.colorNeutral800 },
}));
