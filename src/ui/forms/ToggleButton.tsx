/*
 * Gives BaseButton a chosen and an unchosen look. It holds no state: whoever draws it passes the
 * selection, often a ToggleButtonGroup that sets it by cloning. Styles are layered from the basic
 * look over the chosen one to the caller's, so the caller's win.
 */
import { FontStyles } from '@/theme/fontStyles';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { BaseButton, type BaseButtonProps } from '../buttons/BaseButton';

export type ToggleButtonProps = BaseButtonProps & {
  selected?: boolean;
  /** What the button stands for in its group. */
  value?: string;
};

/**
 * The value is taken out so that it doesn't reach BaseButton; a group reads it from the element's
 * props instead.
 */
export function ToggleButton({
  selected = false,
  value: _value,
  buttonStyle,
  containerStyle,
  iconColor,
  titleStyle,
  ...props
}: ToggleButtonProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  // Used for the icon, which takes its colour as a prop and not from a style. A caller's colour
  // comes before both.
  const { colorNeutral000, colorNeutral500 } = theme.colors;
  return (
    <BaseButton
      accessibilityState={{ selected, disabled: props.disabled }}
      {...props}
      iconColor={iconColor ?? (selected ? colorNeutral000 : colorNeutral500)}
      containerStyle={[styles.container, containerStyle]}
      buttonStyle={[styles.button, selected && styles.selectedButton, buttonStyle]}
      titleStyle={[styles.title, selected && styles.selectedTitle, titleStyle]}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, metrics: { gridSize }, spacing }) => ({
  container: { minWidth: gridSize * 7, marginVertical: spacing.xs, marginHorizontal: spacing.m },
  button: { backgroundColor: colors.colorNeutral100 },
  selectedButton: { backgroundColor: colors.colorPrimary500 },
  title: { ...FontStyles.fontStyleBody, color: colors.colorNeutral500 },
  selectedTitle: { ...FontStyles.fontStyleBodyMedium, color: colors.colorNeutral000 },
}));
