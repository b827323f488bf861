/*
 * Gives the picker's rows one common look: an icon, a title with an optional badge beside it, and
 * an optional second line. It holds no state and leaves the press to its caller. The component is
 * wrapped in memo, so unchanged props spare it a new drawing.
 */
import { memo, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { isString } from '@/app/text/isString';
import { FontStyles } from '@/theme/fontStyles';
import type { IconSource } from '@/theme/icons/iconSource';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import { Text } from '@/ui/text/Text';

type ShoppingListPickerItemProps = {
  title: string;
  /**
   * A string is wrapped as a subtitle and also read out as the row's value. Any other node is
   * drawn as it is, and screen readers get no value from it.
   */
  subTitle?: ReactNode;
  icon: IconSource;
  badge?: string;
  disabled?: boolean;
  /**
   * Compared by identity in memo, so a new function draws the row again.
   */
  onPress: () => void;
  /**
   * Applied after the row's own style and therefore wins where both set the same property.
   */
  containerStyle?: StyleProp<ViewStyle>;
};

/** A list or a basket that can be chosen. */
export const ShoppingListPickerItem = memo(function ShoppingListPickerItem({
  title,
  subTitle,
  icon,
  badge,
  disabled = false,
  onPress,
  containerStyle,
}: ShoppingListPickerItemProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  return (
    <ListItem
      disabled={disabled}
      accessibilityRole="button"
      accessibilityLabel={title}
      accessibilityValue={isString(subTitle) ? { text: subTitle } : undefined}
      onPress={onPress}
      containerStyle={[styles.row, containerStyle]}
    >
      <ListItem.Icon source={icon} color={theme.colors.colorNeutral900} style={styles.icon} />
      <ListItem.Content>
        <View style={styles.titleLine}>
          <ListItem.Title style={styles.title}>{title}</ListItem.Title>
          {badge && (
            <View style={styles.badge}>
              <Text.Subtext style={styles.badgeText}>{badge}</Text.Subtext>
            </View>
          )}
        </View>
        {isString(subTitle) ? <ListItem.Subtitle>{subTitle}</ListItem.Subtitle> : subTitle}
      </ListItem.Content>
    </ListItem>
  );
});

/**
 * A long title may shrink, and a badge that no longer fits beside it wraps onto the next line. The
 * icon stays at the top instead of being centred against several lines of text.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  row: { paddingVertical: spacing.m },
  icon: { alignSelf: 'flex-start' },
  titleLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.s },
  title: { flexShrink: 1, paddingVertical: 0 },
  badge: {
    paddingVertical: spacing.xxs,
    paddingHorizontal: spacing.s,
    borderRadius: borderRadius.max,
    backgroundColor: colors.errorForeground,
  },
  badgeText: { ...FontStyles.fontStyleBadge, color: colors.white },
}));
