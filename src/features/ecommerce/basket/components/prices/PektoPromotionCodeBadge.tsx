import { View } from 'react-native';
import { Icon } from '@/theme/icons/Icon';
import { getPrimaryWords } from '@/theme/readablePrimary';
import { shadeInDark } from '@/theme/shadeInDark';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';

/** A code that counts. */
export function PektoPromotionCodeBadge({ promotionCode }: { promotionCode: string }) {
  const { styles, theme, isDark } = useThemedStyles(themedStyles);
  const ground = shadeInDark(theme.colors.colorPrimary200, isDark);
  const color = getPrimaryWords(theme.colors, isDark);
  return (
    <View style={[styles.badge, { backgroundColor: ground }]}>
      <Icon source="FunctionalPromoCouponDefault" color={color} size={theme.metrics.gridSize * 2} />
      <Text.Subtext style={{ color }}>{promotionCode}</Text.Subtext>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, spacing }) => ({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spacing.xs,
    paddingHorizontal: spacing.s,
    paddingVertical: spacing.xxs,
    borderRadius: borderRadius.xs,
  },
}));
