/*
 * Builds the app's named text styles once, when the module loads, by passing each face and size
 * through one completing function. The choice for small screens is therefore settled at load time:
 * a later change of Metrics.isSmallScreen does not reach a finished style. The names of the styles
 * double as a type, so the table is the single place to add one.
 */
import type { TextStyle } from 'react-native';
import { FontFaces } from './fontFaces';
import { Metrics } from './metrics';

/**
 * A weight is accepted here but dropped on the way out.
 */
type PartialFontStyle = Pick<TextStyle, 'letterSpacing' | 'fontWeight'> & {
  fontFamily: string;
  fontSize: number;
  lineHeight: number;
};

/**
 * Weight can only be undefined, so an object that sets one is not a FontStyle.
 */
export type FontStyle = {
  fontFamily: string;
  fontSize: number;
  lineHeight: number;
  letterSpacing: number;
  backgroundColor: 'transparent';
  fontWeight: undefined;
};

/**
 * Completes a text style. The face alone carries the weight: a weight beside it would make
 * the system thicken the letters a second time. Small screens get sizes 15 % smaller.
 */
export function withBaseFont(style: PartialFontStyle): FontStyle {
  // The order decides who wins: a letterSpacing in the given style replaces 0.2, as the 0.4 of
  // fontStyleHeader6 does, while fontWeight and fontSize come after the spread and cannot be
  // overridden. On a small screen 64 becomes 64 - 9.6 = 54.4, rounded to 54; the line height stays
  // at 77.
  return {
    backgroundColor: 'transparent',
    letterSpacing: 0.2,
    ...style,
    fontWeight: undefined,
    fontSize: Metrics.isSmallScreen
      ? Math.round(style.fontSize - (style.fontSize * 15) / 100)
      : style.fontSize,
  };
}

const { bold, medium, regular } = FontFaces;

export const FontStyles = {
  fontStyleHeader1: withBaseFont({ fontFamily: medium, fontSize: 64, lineHeight: 77 }),
  fontStyleHeader2: withBaseFont({ fontFamily: medium, fontSize: 32, lineHeight: 39 }),
  fontStyleHeader3: withBaseFont({ fontFamily: medium, fontSize: 28, lineHeight: 34 }),
  fontStyleHeader4: withBaseFont({ fontFamily: medium, fontSize: 20, lineHeight: 24 }),
  fontStyleHeader5: withBaseFont({ fontFamily: medium, fontSize: 18, lineHeight: 22 }),
  fontStyleHeader6: withBaseFont({
    fontFamily: medium,
    fontSize: 14,
    lineHeight: 20,
    letterSpacing: 0.4,
  }),
  fontStyleHeader7: withBaseFont({ fontFamily: medium, fontSize: 18, lineHeight: 22 }),
  fontStyleBody: withBaseFont({ fontFamily: regular, fontSize: 16, lineHeight: 24 }),
  fontStyleBodyMedium: withBaseFont({ fontFamily: medium, fontSize: 16, lineHeight: 24 }),
  fontStyleBodyBold: withBaseFont({ fontFamily: bold, fontSize: 16, lineHeight: 24 }),
  fontStyleSubtext: withBaseFont({ fontFamily: regular, fontSize: 14, lineHeight: 20 }),
  fontStyleSubtextMedium: withBaseFont({ fontFamily: medium, fontSize: 14, lineHeight: 20 }),
  fontStyleLabel: withBaseFont({ fontFamily: regular, fontSize: 11, lineHeight: 12 }),
  fontStyleLabel2: withBaseFont({ fontFamily: regular, fontSize: 12, lineHeight: 16 }),
  fontStyleLabelMedium: withBaseFont({ fontFamily: regular, fontSize: 11, lineHeight: 12 }),
  fontStyleBadge: withBaseFont({ fontFamily: regular, fontSize: 10, lineHeight: 16 }),
} as const;

export type FontStyleName = keyof typeof FontStyles;
