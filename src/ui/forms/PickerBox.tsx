/*
 * Wraps a picker in an outer view for place and background and an inner FieldBox for the focus and
 * error looks.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { FieldBox } from './FieldBox';

type PickerBoxProps = {
  children: ReactNode;
  isFocused?: boolean;
  isError?: boolean;
  /**
   * Goes to the outer view, after its own styles, so a caller can replace the margins or the flex
   * but not the height of the box.
   */
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** The frame that pickers have in common on all platforms. */
export function PickerBox({ children, isFocused, isError, style, testID }: PickerBoxProps) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View testID={testID} style={[styles.container, style]}>
      <FieldBox isFocused={isFocused} isError={isError} style={styles.box}>
        {children}
      </FieldBox>
    </View>
  );
}

/**
 * The height is fixed whatever the picker inside asks for: a grid of 8 gives 50.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, metrics: { gridSize }, spacing }) => ({
  container: { flex: 1, marginHorizontal: spacing.m, backgroundColor: colors.colorNeutral000 },
  box: { height: gridSize * 6.25 },
}));
