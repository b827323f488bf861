import type { ReactNode } from 'react';
import { View } from 'react-native';
import { formatPriceAmount } from '@/app/numbers/formatPrice';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { Text } from '@/ui/text/Text';

type PriceRowProps = {
  title: ReactNode;
  /** In euro, or something else to stand at the right. */
  amount?: number | null;
  children?: ReactNode;
  /** Read as a whole. Not for a row with something to press in it. */
  accessible?: boolean;
};

/** What it is at the left, what it costs at the right. */
export function PriceRow({ title, amount, children, accessible = true }: PriceRowProps) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View {...accessibilityProps({ accessible })} style={styles.row}>
      {typeof title === 'string' ? <Text.Body style={styles.title}>{title}</Text.Body> : title}
      <View style={styles.amount}>
        {children ?? <Text.Body>{formatPriceAmount({ amount: amount ?? 0 })}</Text.Body>}
      </View>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ metrics, spacing }, _, { textSize }) => ({
  row: {
    minHeight: metrics.gridSize * 4.5,
    flexDirection: 'row',
    // An amount that finds no room beside large letters stands below them.
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    columnGap: spacing.s,
  },
  // At least as wide as a long word.
  title: { flexGrow: 1, flexShrink: 1, flexBasis: metrics.gridSize * 13 * textSize.fontScale },
  amount: { maxWidth: '100%', marginLeft: 'auto' },
}));
