import type { StyleProp, ViewStyle } from 'react-native';
import { FontStyles } from '@/theme/fontStyles';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { TertiaryButton, type ButtonProps } from './Button';

export type ActionInfoButtonProps = Pick<
  ButtonProps,
  | 'title'
  | 'onPress'
  | 'disabled'
  | 'titleProps'
  | 'titleStyle'
  | 'testID'
  | 'iconSource'
  | 'iconRight'
> & { style?: StyleProp<ViewStyle> };

/** A small outlined button for what can be done beside the main thing. */
export function ActionInfoButton({ titleStyle, style, ...props }: ActionInfoButtonProps) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <TertiaryButton
      {...props}
      titleStyle={[styles.title, titleStyle]}
      buttonStyle={styles.button}
      containerStyle={[styles.container, style]}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, metrics: { gridSize } }) => ({
  container: { padding: 0 },
  button: {
    minWidth: gridSize * 6,
    height: gridSize * 5,
    paddingHorizontal: gridSize,
    paddingVertical: 0,
    borderWidth: 1,
    borderColor: colors.colorPrimary500,
    borderRadius: borderRadius.l,
  },
  title: { fontSize: FontStyles.fontStyleHeader6.fontSize },
}));
