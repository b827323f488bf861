import { View } from 'react-native';
import { Icon } from '@/theme/icons/Icon';
import { shadeInDark } from '@/theme/shadeInDark';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';

/** A code that counts. */
export function PektoPromotionCodeBadge({ promotionCode }: { promotionCode: string }) {
  const { styles, theme, isDark } = useThemedStyles(themedStyles);
  const { colorPrimary200, colorPrimary500 } = theme.colors;
  return (
    <View style={[styles.badge, { backgroundColor: shadeInDark(colorPrimary200, isDark) }]}>
      <Icon
        source="FunctionalPromoCouponDefault"
        color={colorPrimary500}
        size={theme.metrics.gridSize * 2}
      />
      <Text.Subtext style={styles.code}>{promotionCode}</Text.Subtext>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spacing.xs,
    paddingHorizontal: spacing.s,
    paddingVertical: spacing.xxs,
    borderRadius: borderRadius.xs,
  },
  code: { color: colors.colorPrimary500 },
}));
