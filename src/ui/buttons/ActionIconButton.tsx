import type { StyleProp, ViewStyle } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { PrimaryButton, type ButtonProps } from './Button';

export type ActionIconButtonProps = ButtonProps & {
  /** Side of the square. */
  buttonSize?: number;
  style?: StyleProp<ViewStyle>;
};

/** A square with one sign: add, take away, swap, delete. Without a title it needs an accessibility label. */
export function ActionIconButton({
  iconSource = 'FunctionalPlus',
  buttonSize = 40,
  style,
  buttonStyle,
  loadingStyle,
  ...props
}: ActionIconButtonProps) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <PrimaryButton
      {...props}
      iconSource={iconSource}
      containerStyle={[styles.container, style]}
      buttonStyle={[styles.square, { width: buttonSize, height: buttonSize }, buttonStyle]}
      loadingStyle={[styles.spinner, loadingStyle]}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  container: { padding: 0 },
  square: { backgroundColor: colors.colorPrimary500, paddingHorizontal: 0, paddingVertical: 0 },
  spinner: { marginVertical: 0 },
}));
