import { View, type AccessibilityValue } from 'react-native';
import { formatQuantityAmount } from '@/app/numbers/formatQuantity';
import { truncateToDecimals } from '@/app/numbers/precision';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { Divider } from '@/ui/lists/Divider';
import { TrackedProgressBar } from '@/ui/steps/TrackedProgressBar';
import { Text } from '@/ui/text/Text';

export type ShopsPromotionStepProps = {
  promotionValue: string;
  condition: string;
  /** The goal. */
  minQuantity: number;
  /** What counts towards it already. */
  countProductsWithPromotion: number;
  color: string;
  accessibilityLabel: string;
  accessibilityValue: AccessibilityValue;
};

/** One tier of a promotion over several products, and how far the customer is. */
export function ShopsPromotionStep({
  promotionValue,
  condition,
  minQuantity,
  countProductsWithPromotion,
  color,
  accessibilityLabel,
  accessibilityValue,
}: ShopsPromotionStepProps) {
  const { styles } = useThemedStyles(themedStyles);
  const label = (
    <View style={styles.label}>
      <Text.Body medium style={{ color }}>
        {promotionValue}
      </Text.Body>
      <Text.Body style={{ color }}>{condition}</Text.Body>
    </View>
  );
  return (
    <View
      {...accessibilityProps({ accessible: true, accessibilityLabel, accessibilityValue }, 'img')}
      style={styles.step}
    >
      <TrackedProgressBar
        value={truncateToDecimals(countProductsWithPromotion)}
        maximum={minQuantity}
        valueToText={formatQuantityAmount}
        color={color}
        style={styles.bar}
        label={() => label}
      />
      <Divider />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  step: { backgroundColor: colors.colorNeutral000 },
  bar: { padding: spacing.m },
  label: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.xs },
}));
