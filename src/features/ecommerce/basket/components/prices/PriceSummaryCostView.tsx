import { View } from 'react-native';
import { formatPriceAmount } from '@/app/numbers/formatPrice';
import { DiscountLine } from '@/features/products';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';

type PriceSummaryCostViewProps = {
  cost: number | null | undefined;
  costDiscount: number | null | undefined;
};

/** A fee, with what is taken off it in front. */
export function PriceSummaryCostView({ cost, costDiscount }: PriceSummaryCostViewProps) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.cell}>
      {!!costDiscount && (
        <DiscountLine amount={formatPriceAmount({ amount: Math.abs(costDiscount) })} />
      )}
      <Text.Body>{formatPriceAmount({ amount: cost ?? 0 })}</Text.Body>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  cell: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
}));
