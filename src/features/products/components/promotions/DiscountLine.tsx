/*
 * Shows an amount that is already formatted in a success-coloured pill with a check icon, and puts
 * the minus before it: "1,50" is drawn as "- 1,50". An amount with its own sign would show two.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';

type DiscountLineProps = {
  /** Without a sign. */
  amount: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** What the customer has saved. */
export function DiscountLine({ amount, containerStyle }: DiscountLineProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  return (
    <View style={[styles.pill, containerStyle]}>
      <Icon source="FunctionalSuccessCircleFilled" color={theme.colors.colorSuccess700} />
      <Text.Subtext medium style={styles.amount}>{`- ${amount}`}</Text.Subtext>
    </View>
  );
}

/**
 * The flex-start keeps the pill as wide as its content; a column would otherwise stretch it
 * across.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  pill: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.s,
    borderRadius: borderRadius.s,
    backgroundColor: colors.colorSuccess200,
  },
  amount: { color: colors.colorSuccess700 },
}));
