import { useState, type ReactNode } from 'react';
import { View, type LayoutChangeEvent } from 'react-native';
import Animated, { FadeInDown, ReduceMotion } from 'react-native-reanimated';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { HIDDEN_FROM_SCREEN_READERS } from '../accessibility/hiddenFromScreenReaders';
import { Text } from './Text';

export type TooltipProps = {
  /** What the bubble points at. */
  children: ReactNode;
  text?: string;
  backgroundColor?: string;
  textColor?: string;
  width?: number;
  /** Milliseconds before the bubble comes. */
  openDelay?: number;
};

const POINTER_HEIGHT = 10;

/**
 * A speech bubble above an element. It comes by itself, a moment after the screen, and stays.
 * Screen readers leave it out: what it says belongs in the element's label.
 */
export function Tooltip({
  children,
  text,
  backgroundColor,
  textColor,
  width = 220,
  openDelay = 2000,
}: TooltipProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const [element, setElement] = useState({ width: 0, height: 0 });
  const [textHeight, setTextHeight] = useState(0);

  const measureElement = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setElement({ width: layout.width, height: layout.height });
  const measureText = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setTextHeight(layout.height);
  return (
    <>
      <View onLayout={measureElement}>{children}</View>
      <Animated.View
        {...HIDDEN_FROM_SCREEN_READERS}
        testID="tooltipContainer"
        // It rises: the library names its animations after where they come from.
        entering={FadeInDown.duration(800).delay(openDelay).reduceMotion(ReduceMotion.Never)}
        style={[
          styles.bubble,
          { top: -textHeight - element.height / 2 - theme.spacing.s, width, backgroundColor },
        ]}
      >
        <View onLayout={measureText}>
          <Text.Body style={[styles.text, textColor !== undefined && { color: textColor }]}>
            {text}
          </Text.Body>
        </View>
        <View
          style={[
            styles.pointer,
            { right: element.width / 2 - 5, borderBottomColor: backgroundColor },
          ]}
        />
      </Animated.View>
    </>
  );
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, spacing }) => ({
  bubble: {
    position: 'absolute',
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing.s,
    borderRadius: borderRadius.l,
    pointerEvents: 'none',
  },
  text: { textAlign: 'center' },
  /** A triangle made of one coloured border between two clear ones. */
  pointer: {
    position: 'absolute',
    bottom: -POINTER_HEIGHT,
    width: 0,
    height: 0,
    borderLeftWidth: 8,
    borderRightWidth: 8,
    borderBottomWidth: POINTER_HEIGHT,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    transform: [{ rotate: '180deg' }],
  },
}));
