/*
 * Draws the square behind an icon. The side comes from the icon around it through the context, the
 * default padding and the corners from the theme, and the caller's style is applied last, so it
 * can override any of them.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useThemedStyles } from '../themedStyles';
import { useIcon } from './iconContext';

export type IconBackgroundProps = {
  backgroundColor?: string;
  padding?: number;
  /** A circle in place of a rounded square. */
  rounded?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The box around an icon's drawing; it grows by the padding. */
export function IconBackground({
  backgroundColor,
  padding,
  rounded = false,
  style,
  children,
}: IconBackgroundProps) {
  const { size } = useIcon();
  const { spacing, borderRadius } = useThemedStyles().theme;
  // Only a missing padding falls back; 0 is kept even on a coloured ground.
  const space = padding ?? (backgroundColor ? spacing.s : 0);
  // The width includes the padding, so it is added twice to leave the drawing its full size.
  const side = size + 2 * space;
  return (
    <View
      style={[
        {
          width: side,
          height: side,
          padding: space,
          alignItems: 'center',
          justifyContent: 'center',
          backgroundColor,
          borderRadius: rounded ? borderRadius.max : borderRadius.l,
        },
        style,
      ]}
    >
      {children}
    </View>
  );
}
