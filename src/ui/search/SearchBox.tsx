/*
 * Lays out its children in a row inside a rounded box, so that a real input and a mere button can
 * look the same.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';

export type SearchBoxProps = {
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  inputContainerStyle?: StyleProp<ViewStyle>;
};

/** The grey box that says "search here", with the room around it. */
export function SearchBox({ children, containerStyle, inputContainerStyle }: SearchBoxProps) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={containerStyle}>
      <View style={[styles.box, inputContainerStyle]}>{children}</View>
    </View>
  );
}

/**
 * The height is a minimum, so large letters can stretch the box: a `gridSize` of 8 would give at
 * least 48. `inputContainerStyle` is applied after `box` and overrides it.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, metrics: { gridSize } }) => ({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: gridSize * 6,
    backgroundColor: colors.colorNeutral100,
    borderRadius: borderRadius.l,
  },
}));
