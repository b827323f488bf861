/*
 * Draws the bordered row in which `InputBox` and the browser's date field place their content. It
 * keeps no state: whoever uses it tracks the focus and passes it in.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useBorderColor } from './useBorderColor';

export type FieldBoxProps = {
  children?: ReactNode;
  isFocused?: boolean;
  isError?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The box that all fields share. Its border tells focus and mistakes, whatever else a style may say. */
export function FieldBox({ children, isFocused = false, isError, style }: FieldBoxProps) {
  const { styles } = useThemedStyles(themedStyles);
  // The hook returns a function, which picks the colour from focus and error at each drawing.
  const getBorderColor = useBorderColor();
  return (
    <View style={[styles.box, style, { borderColor: getBorderColor(isFocused, isError) }]}>
      {children}
    </View>
  );
}

/**
 * A row, so that icons stand beside the text, centred on its height.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors }) => ({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: borderRadius.l,
    backgroundColor: colors.colorNeutral000,
  },
}));
