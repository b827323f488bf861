/*
 * Draws a checkbox by styling the container of `CheckControl` as the box and handing it the check
 * mark as its content. It holds no state: `checked` comes from the caller and decides the mark,
 * the fill and what a screen reader hears.
 */
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { CheckControl, type CheckControlProps } from './CheckControl';

export type RoundedCheckboxProps = Omit<CheckControlProps, 'mark'> & {
  /** Colour of the check mark alone. */
  checkedColor?: string;
  /**
   * Changes the border alone: a checked box keeps its fill.
   */
  containsError?: boolean;
};

export function RoundedCheckbox({
  checkedColor,
  containsError = false,
  containerStyle,
  ...props
}: RoundedCheckboxProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  // The order matters. `accessibilityRole` stands before the spread, so a caller can replace it,
  // while `mark` stands after it. In the styles later entries win: the error border covers the
  // checked one, and `containerStyle` has the last word.
  return (
    <CheckControl
      accessibilityRole="checkbox"
      {...props}
      mark={
        props.checked && (
          <Icon
            source="FunctionalCheck"
            size={theme.metrics.gridSize * 2.5}
            color={checkedColor ?? theme.colors.colorNeutral000}
          />
        )
      }
      containerStyle={[
        styles.box,
        props.checked && styles.checked,
        containsError && styles.error,
        containerStyle,
      ]}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(
  ({ borderRadius, colors, metrics: { gridSize } }, isDark) => ({
    box: {
      width: gridSize * 2,
      height: gridSize * 2,
      margin: 0,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1.6,
      // The light scheme's shade can't be told from a dark ground.
      borderColor: isDark ? colors.colorNeutral500 : colors.colorNeutral200,
      borderRadius: borderRadius.s,
    },
    checked: { backgroundColor: colors.colorPrimary500, borderColor: colors.colorPrimary500 },
    error: { borderColor: colors.errorForeground },
  }),
);
