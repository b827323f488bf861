import { Platform, StyleSheet, type TextStyle } from 'react-native';
import { Text, type TextProps } from 'react-native-svg';
import { FontStyles } from '@/theme/fontStyles';

type CategoryLabelProps = {
  /** Of the middle. */
  x: number;
  /** Of the axis above. */
  y: number;
  color: string;
  isFaint: boolean;
  style?: TextStyle;
  children: string;
};

const LINE_HEIGHT = 18;

/** Where the customer has colours of their own, browsers apply them to `currentColor` only, and in drawings only if told. */
const READABLE = Platform.select({ web: { forcedColorAdjust: 'auto' } as object });

export function CategoryLabel({ x, y, color, isFaint, style, children }: CategoryLabelProps) {
  const { color: ownColor, opacity, ...font } = StyleSheet.flatten(style) ?? {};
  return (
    <Text
      x={x}
      y={y + LINE_HEIGHT}
      textAnchor="middle"
      fontFamily={FontStyles.fontStyleLabel.fontFamily}
      fontSize={10}
      fontWeight="600"
      {...({ ...font, color: ownColor ?? color, style: READABLE } as TextProps)}
      fill="currentColor"
      opacity={Number(opacity ?? (isFaint ? 0.5 : 1))}
    >
      {children}
    </Text>
  );
}
