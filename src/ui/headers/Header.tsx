/*
 * Draws the bar at the top of a screen: an optional banner, a padded body for the children and an
 * optional divider, from top to bottom. The parts that go into the body hang on the same export,
 * so that callers need one import, and they know nothing of each other. What they share is the
 * theme, through one set of styles, and the rule that the caller's style comes last and wins.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon, type IconProps } from '@/theme/icons/Icon';
import type { IconSource } from '@/theme/icons/iconSource';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '../accessibility/accessibilityProps';
import { Pressable } from '../buttons/Pressable';
import type { PressableAreaProps } from '../buttons/PressableArea';
import { Divider } from '../lists/Divider';
import type { BaseTextProps } from '../text/BaseText';
import { Text } from '../text/Text';
import { HeaderBanner, type HeaderBannerProps } from './HeaderBanner';
import { HeaderNavButtons } from './HeaderNavButtons';
import { HeaderRow } from './HeaderRow';

type HeaderProps = {
  /** Browsers list it among the parts of the page. */
  isScreenHeader?: boolean;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  divider?: boolean;
  banner?: HeaderBannerProps;
};

/**
 * The bar at the top of a screen, put together from its parts. It knows neither where "back" leads
 * nor how far the status bar reaches down: its caller does.
 */
export const Header = Object.assign(HeaderBar, {
  Row: HeaderRow,
  BackButton: HeaderBackButton,
  NavButtons: HeaderNavButtons,
  Icon: HeaderIcon,
  Title: HeaderTitle,
  Subtitle: HeaderSubtitle,
});

/**
 * This and the parts below are function declarations because `Header` above takes them before
 * these lines are reached; a `const` would throw there. The banner stands outside the body, so the
 * body's side padding doesn't narrow it.
 */
function HeaderBar({ children, isScreenHeader, style, divider, banner }: HeaderProps) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View
      {...accessibilityProps({ role: isScreenHeader ? 'banner' : undefined })}
      style={[styles.container, style]}
    >
      {banner && <HeaderBanner {...banner} />}
      <View style={styles.body}>{children}</View>
      {divider && <Divider />}
    </View>
  );
}

/**
 * `style` is left out of the area's props and declared again as a plain view style, and there are
 * no children because the icon is the content.
 */
type HeaderBackButtonProps = Omit<PressableAreaProps, 'style' | 'children'> & {
  backButtonIcon: IconSource;
  color?: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
};

/**
 * `disabled` and `testID` are taken out of the props because the icon needs them too: a `testID`
 * of `back` names the icon `backIcon`. What remains is spread last, so an `accessibilityState`
 * from the caller replaces the one set here as a whole, `disabled` included.
 */
function HeaderBackButton({
  backButtonIcon,
  color,
  disabled = false,
  style,
  iconStyle,
  testID,
  ...props
}: HeaderBackButtonProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  // The grey of a disabled button wins even over a `color` from the caller.
  const { colorNeutral500, colorNeutral800 } = theme.colors;
  return (
    <Pressable
      accessibilityRole="imagebutton"
      accessibilityState={{ disabled }}
      disabled={disabled}
      testID={testID}
      style={[styles.backButton, style]}
      {...props}
    >
      <Icon
        source={backButtonIcon}
        size={theme.spacing.l}
        color={disabled ? colorNeutral500 : (color ?? colorNeutral800)}
        style={iconStyle}
        testID={testID && `${testID}Icon`}
      />
    </Pressable>
  );
}

type HeaderIconProps = Omit<IconProps, 'style'> & { style?: StyleProp<ViewStyle> };

/**
 * `style` goes to the view around the icon and not to the icon itself. The colour and `testID`
 * stand before the spread and are only defaults.
 */
function HeaderIcon({ style, ...props }: HeaderIconProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  return (
    <View style={[styles.icon, style]}>
      <Icon testID="headerIcon" color={theme.colors.colorNeutral900} {...props} />
    </View>
  );
}

/**
 * The heading level and the limit of one line can be replaced by props. The style can't be lost
 * that way, as it is merged after them.
 */
function HeaderTitle({ style, ...props }: BaseTextProps) {
  const { styles } = useThemedStyles(themedStyles);
  return <Text.Header4 aria-level={1} numberOfLines={1} {...props} style={[styles.title, style]} />;
}

function HeaderSubtitle({ style, ...props }: BaseTextProps) {
  const { styles } = useThemedStyles(themedStyles);
  return <Text.Body {...props} style={[styles.subtitle, style]} />;
}

/**
 * Read only when a part is drawn, so it may stand below them. The icon's margin follows the grid:
 * a `gridSize` of 8 gives 12.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, metrics, spacing }) => ({
  container: { backgroundColor: colors.colorNeutral000 },
  body: { paddingHorizontal: spacing.m },
  backButton: { marginRight: spacing.m },
  icon: { marginRight: 1.5 * metrics.gridSize, paddingVertical: spacing.m },
  title: { flex: 3, color: colors.colorNeutral900, paddingVertical: spacing.m },
  subtitle: { color: colors.colorNeutral700 },
}));
