import { Platform, type ViewStyle } from 'react-native';
import { yeltoColors } from './palettes';
import { colorWithOpacity } from './colorWithOpacity';

type ShadowDescription = {
  shadowRadius?: number;
  shadowColor?: string;
  shadowOpacity?: number;
  shadowOffset?: { width: number; height: number };
};

/** `boxShadow` stands in for the elevation on every platform that has none. */
type Shadow = Pick<ViewStyle, 'elevation' | 'shadowColor' | 'boxShadow'>;

/** Android draws a shadow from the elevation alone; iOS and the browser draw the description itself. */
export function universalShadow({
  shadowRadius = 0,
  shadowColor = yeltoColors.colorNeutral900,
  shadowOpacity = 0.12,
  shadowOffset = { width: 0, height: shadowRadius / 4 },
}: ShadowDescription): Shadow {
  const elevation = shadowRadius / 2;
  if (Platform.OS === 'android' || elevation === 0) return { elevation };
  return {
    elevation,
    boxShadow: boxShadow(shadowOffset, shadowRadius, colorWithOpacity(shadowColor, shadowOpacity)),
  };
}

/** `softColor` is the colour as the eye meets it: Android thins `shadowColor` out by itself. */
function tintedShadow(
  elevation: number,
  shadowColor: string,
  offsetY: number,
  blur: number,
  softColor: string,
): Shadow {
  return Platform.OS === 'android'
    ? { elevation, shadowColor }
    : { elevation, boxShadow: boxShadow({ width: 0, height: offsetY }, blur, softColor) };
}

const boxShadow = (offset: { width: number; height: number }, blur: number, color: string) =>
  `${offset.width}px ${offset.height}px ${blur}px ${color}`;

export const Shadows = {
  shadowButton: universalShadow({ shadowRadius: 12 }),
  shadowCard: universalShadow({ shadowRadius: 8 }),
  shadowHomeCard: tintedShadow(32, 'rgba(46, 59, 86, 0.2)', 4, 16, 'rgba(46, 59, 86, 0.08)'),
  shadowFloatingButton: tintedShadow(10, 'rgba(1, 70, 67, 0.8)', 4, 12, 'rgba(1, 70, 67, 0.28)'),
  shadowBottomSheet: universalShadow({ shadowRadius: 30, shadowOffset: { width: 0, height: -4 } }),
  shadowStickyFooter: universalShadow({ shadowRadius: 10, shadowOffset: { width: 0, height: -2 } }),
  shadowStickyHeader: tintedShadow(15, 'rgba(27, 31, 39, 1)', 4, 12, 'rgba(27, 31, 39, 0.12)'),
} as const;
