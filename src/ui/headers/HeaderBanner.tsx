/*
 * Draws a coloured strip with words, optional icons on both sides and, on a line of its own, an
 * optional link. The whole strip and the link call the same `onPress`, so the link adds a visible
 * target and not a second action.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { isFunction } from '@/app/helpers/functions';
import { Icon } from '@/theme/icons/Icon';
import type { IconSource } from '@/theme/icons/iconSource';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { PressableArea, type PressableAreaProps } from '../buttons/PressableArea';
import { Text } from '../text/Text';

export type HeaderBannerProps = Omit<PressableAreaProps, 'style' | 'children' | 'onPress'> & {
  /**
   * Also what a screen reader calls the banner, unless the caller passes an `accessibilityLabel`.
   */
  text: string;
  /** The line with `linkText` shows only while pressing it does something. */
  link?: boolean;
  linkText?: string;
  iconLeft?: IconSource;
  iconRight?: IconSource;
  iconLeftStyle?: StyleProp<ViewStyle>;
  iconRightStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

export function HeaderBanner({
  text,
  link = false,
  linkText,
  iconLeft,
  iconRight,
  iconLeftStyle,
  iconRightStyle,
  onPress,
  style,
  ...props
}: HeaderBannerProps) {
  const { styles } = useThemedStyles(themedStyles);
  // With `link` set and `linkText` empty this is false, and no empty line is drawn. It also tells
  // the outer area whether it has another control inside, so both uses have to follow the same
  // value.
  const hasLink = link && Boolean(linkText) && isFunction(onPress);
  return (
    <PressableArea
      accessibilityRole="button"
      accessibilityLabel={text}
      containsControls={hasLink}
      testID="banner"
      // A banner that leads nowhere is no stop for the keyboard.
      tabIndex={onPress ? 0 : -1}
      {...props}
      onPress={onPress}
      style={[styles.banner, style]}
    >
      {iconLeft && <Icon source={iconLeft} style={iconLeftStyle} />}
      <Text.Body medium style={[styles.words, styles.text]}>
        {text}
      </Text.Body>
      {iconRight && <Icon source={iconRight} style={iconRightStyle} />}
      {hasLink && (
        <PressableArea accessibilityRole="button" onPress={onPress} style={styles.link}>
          <Text.Body bold style={styles.words}>
            {linkText}
          </Text.Body>
        </PressableArea>
      )}
    </PressableArea>
  );
}

/**
 * The row may wrap, and the link's full width pushes it below the icons and words. `flex` on the
 * text keeps the right icon at the far edge.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  banner: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: spacing.s,
    padding: spacing.m,
    backgroundColor: colors.colorPrimary500,
  },
  text: { flex: 1 },
  words: { color: colors.colorNeutral000 },
  link: { width: '100%' },
}));
