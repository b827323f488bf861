import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '@/theme/icons/Icon';
import type { IconSource } from '@/theme/icons/iconSource';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Pressable } from '@/ui/buttons/Pressable';
import { Text } from '@/ui/text/Text';

export type ProductBadgeProps = {
  text?: string;
  color?: string;
  backgroundColor?: string;
  icon?: IconSource;
  iconColor?: string;
  /** After the badge, as a rule to explain it. */
  pressableIcon?: IconSource;
  onIconPressed?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A few words about a product, above its name. */
export function ProductBadge({
  text,
  color,
  backgroundColor,
  icon,
  iconColor,
  pressableIcon,
  onIconPressed,
  containerStyle,
}: ProductBadgeProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const { colorNeutral600 } = theme.colors;
  return (
    <View style={[styles.row, containerStyle]}>
      <View style={[styles.pill, Boolean(backgroundColor) && { backgroundColor }]}>
        {icon && <Icon source={icon} size={ICON_SIZE} color={iconColor || colorNeutral600} />}
        {Boolean(text) && (
          <Text.Label style={[styles.text, Boolean(color) && { color }]}>{text}</Text.Label>
        )}
      </View>
      {pressableIcon && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={text}
          onPress={onIconPressed}
          style={styles.pressableIcon}
        >
          <Icon source={pressableIcon} size={ICON_SIZE} color={colorNeutral600} />
        </Pressable>
      )}
    </View>
  );
}

const ICON_SIZE = 20;

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  pill: {
    flexDirection: 'row',
    flexShrink: 1,
    alignItems: 'center',
    gap: spacing.xs,
    minHeight: ICON_SIZE + 2 * spacing.xs,
    padding: spacing.xs,
    borderRadius: borderRadius.xs,
    backgroundColor: colors.colorNeutral100,
  },
  text: { flexShrink: 1, fontSize: 12, lineHeight: 16, color: colors.colorNeutral600 },
  pressableIcon: { marginLeft: spacing.s },
}));
