import { memo, useMemo, type ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { useThemedStyles } from '../themedStyles';
import { useAccessibilityTextSize } from '../useAccessibilityTextSize';
import { IconBackground } from './IconBackground';
import { IconBadge } from './IconBadge';
import { IconContextProvider } from './iconContext';
import type { IconSource } from './iconSource';
import { IconSpinnerAnimation } from './IconSpinnerAnimation';
import { IconSvg, IconSvgEmbed } from './IconSvg';

export type IconProps = {
  source?: IconSource;
  /** Drawn in place of the source, its box and its badge, with this icon's size and colour. */
  children?: ReactNode;
  size?: number;
  /** Lets the icon grow with the customer's text size. */
  autoScale?: boolean;
  color?: string;
  disabled?: boolean;
  backgroundColor?: string;
  padding?: number;
  rounded?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  badgeValue?: number | string | null;
  badgeValueLimit?: number;
  badgeStyle?: StyleProp<ViewStyle>;
  badgeTextStyle?: StyleProp<TextStyle>;
  badgeContainerStyle?: StyleProp<ViewStyle>;
};

/**
 * Draws an icon. White unless told otherwise, since most icons stand on a coloured ground.
 * An icon is decoration: what it means is said by the label of the control around it.
 */
export const Icon = Object.assign(memo(StandardIcon), {
  Background: IconBackground,
  SpinnerAnimation: IconSpinnerAnimation,
  Svg: IconSvg,
  SvgEmbed: IconSvgEmbed,
  Badge: IconBadge,
});

function StandardIcon({
  source,
  children,
  autoScale = false,
  disabled = false,
  ...own
}: IconProps) {
  const { colors, metrics } = useThemedStyles().theme;
  const { fontScale } = useAccessibilityTextSize();
  const size = (own.size ?? 3 * metrics.gridSize) * (autoScale ? fontScale : 1);
  const color = disabled ? colors.colorNeutral400 : (own.color ?? colors.colorNeutral000);
  const context = useMemo(() => ({ size, color }), [size, color]);

  if (!children && !source) return null;
  return (
    <IconContextProvider value={context}>
      {children || (
        <IconBackground
          backgroundColor={own.backgroundColor}
          padding={own.padding}
          rounded={own.rounded}
          style={own.style}
        >
          <IconSvg source={source} testID={own.testID} />
          <IconBadge
            value={own.badgeValue}
            valueLimit={own.badgeValueLimit}
            style={own.badgeStyle}
            textStyle={own.badgeTextStyle}
            containerStyle={own.badgeContainerStyle}
          />
        </IconBackground>
      )}
    </IconContextProvider>
  );
}
