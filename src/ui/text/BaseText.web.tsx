import type { KeyboardEvent } from 'react';
import { type StyleProp, StyleSheet, Text as NativeText, type TextStyle } from 'react-native';
import { useTextMagnification } from '@/theme/useTextMagnification';
import { accessibilityProps } from '../accessibility/accessibilityProps';
import type { BaseTextProps } from './BaseText';
import { magnifyText } from './magnifyText';

export function BaseText({
  style,
  allowFontScaling = true,
  maxFontSizeMultiplier,
  ...props
}: BaseTextProps) {
  const magnification = useTextMagnification();
  const scale = allowFontScaling ? Math.min(magnification, maxFontSizeMultiplier || Infinity) : 1;
  return (
    <NativeText
      {...accessibilityProps(props, 'img')}
      {...(props.onPress && pressableWords(props))}
      style={[magnifyText(style, scale), isCentred(style) && BALANCED]}
    />
  );
}

const isCentred = (style: StyleProp<TextStyle>) =>
  StyleSheet.flatten(style)?.textAlign === 'center';

/** Centred lines of about one length, instead of a last one with a single word. */
const BALANCED = { textWrap: 'balance' } as TextStyle;

/** Words that can be pressed are a link: a browser's button would not break across lines. */
const pressableWords = ({ onPress, disabled }: BaseTextProps) => ({
  role: 'link' as const,
  tabIndex: disabled ? (-1 as const) : (0 as const),
  onKeyDown: (event: KeyboardEvent) => {
    if (event.key !== 'Enter' || disabled) return;
    event.stopPropagation();
    // The keyboard stands in for the finger: no caller reads where the words were touched.
    onPress?.(event as never);
  },
});
