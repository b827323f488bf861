import { useMemo, type CSSProperties } from 'react';
import { StyleSheet } from 'react-native';
import type { SvgDrawingProps } from './SvgDrawing';

/** As a picture, a browser draws an SVG with its styles, but runs no script in it and fetches nothing for it. */
export function SvgDrawing({ text, style, fallback }: SvgDrawingProps) {
  const isSvg = useMemo(() => isWellFormedSvg(text), [text]);
  if (!isSvg) return fallback;
  return (
    <img
      alt=""
      src={`data:image/svg+xml;charset=utf-8,${encodeURIComponent(text)}`}
      style={{ ...fitted, ...(StyleSheet.flatten(style) as CSSProperties) }}
    />
  );
}

const fitted: CSSProperties = {
  display: 'block',
  width: '100%',
  height: '100%',
  objectFit: 'contain',
  objectPosition: 'left center',
};

function isWellFormedSvg(text: string) {
  const { documentElement } = new DOMParser().parseFromString(text.trim(), 'image/svg+xml');
  return (
    documentElement.nodeName === 'svg' &&
    !documentElement.getElementsByTagName('parsererror').length
  );
}
