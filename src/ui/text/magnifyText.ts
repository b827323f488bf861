import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

/** Text sizes are written in pixels: this makes them follow the customer's text size where the system doesn't. */
export function magnifyText(style: StyleProp<TextStyle>, scale: number): StyleProp<TextStyle> {
  if (scale === 1) return style;
  const { fontSize, lineHeight } = StyleSheet.flatten(style) ?? {};
  return [
    style,
    fontSize ? { fontSize: fontSize * scale } : null,
    // Whole points, or the rows of a list would stand a hair too close and hide the lines between them.
    lineHeight ? { lineHeight: Math.round(lineHeight * scale) } : null,
  ];
}
