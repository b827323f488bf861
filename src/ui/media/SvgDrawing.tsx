import { useMemo, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { SvgAst } from 'react-native-svg';
import { readSafeSvg } from './readSafeSvg';

export type SvgDrawingProps = {
  text: string;
  style?: StyleProp<ViewStyle>;
  /** Drawn when the text is no SVG. */
  fallback: ReactNode;
};

/** Draws the text of an SVG file from elsewhere, whole, at the left edge of its box. */
export function SvgDrawing({ text, style, fallback }: SvgDrawingProps) {
  const ast = useMemo(() => readSafeSvg(text), [text]);
  if (!ast) return fallback;
  return <SvgAst ast={ast} override={{ style, preserveAspectRatio: 'xMinYMid' }} />;
}
