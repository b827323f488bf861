/*
 * Turns a list of button descriptions into icon buttons, each in a holder with a left margin. They
 * come back as a bare array, so the parent has to lay them out in a row.
 */
import { View } from 'react-native';
import { Icon } from '@/theme/icons/Icon';
import type { IconSource } from '@/theme/icons/iconSource';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Pressable } from '../buttons/Pressable';
import type { PressableAreaProps } from '../buttons/PressableArea';

/** The icon tells the buttons of a row apart: use each just once. */
export type NavigationButton = Omit<PressableAreaProps, 'children'> & {
  icon: IconSource;
  iconColor?: string;
  /**
   * Zero or an empty text gives screen readers no value, though the icon still receives it.
   */
  badge?: number | string;
};

type HeaderNavigationButtonsProps = { navigationButtons: readonly NavigationButton[] };

export function HeaderNavigationButtons({ navigationButtons }: HeaderNavigationButtonsProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const { colorNeutral500, colorNeutral900 } = theme.colors;
  // The caller's props are spread last and may replace the role and the value. A disabled button
  // is grey even when it has an `iconColor`.
  return navigationButtons.map(({ icon, iconColor, badge, ...pressable }) => (
    <View key={icon} style={styles.holder}>
      <Pressable
        accessibilityRole="imagebutton"
        accessibilityValue={badge ? { text: String(badge) } : undefined}
        {...pressable}
      >
        <Icon
          source={icon}
          size={3.5 * theme.metrics.gridSize}
          color={pressable.disabled ? colorNeutral500 : (iconColor ?? colorNeutral900)}
          badgeValue={badge}
        />
      </Pressable>
    </View>
  ));
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  holder: { marginLeft: spacing.m },
}));
