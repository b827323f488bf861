/*
 * Clones each button it is given, adding its selection, its margin and a press handler that works
 * out the next choice. The result goes to the caller, and the buttons change once it comes back as
 * the selection.
 */
import { Children, cloneElement, isValidElement, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { DIMENSIONS } from '@/theme/metrics';
import type { ToggleButtonProps } from './ToggleButton';

export type ToggleButtonGroupProps = {
  /** Toggle buttons, each with its value. */
  children?: ReactNode;
  /** Off: several may be chosen. */
  exclusive?: boolean;
  selected?: readonly string[];
  onChange?: (selected: string[]) => void;
  style?: StyleProp<ViewStyle>;
};

/** Buttons that act as one choice. It only reports: the caller keeps what is chosen. */
export function ToggleButtonGroup({
  children,
  exclusive = true,
  selected = [],
  onChange,
  style,
}: ToggleButtonGroupProps) {
  return (
    <View style={[styles.row, style]}>
      {Children.map(children, (button) => {
        // Conditional children, such as false or a bare text, are dropped, because they can't be
        // cloned.
        if (!isValidElement<ToggleButtonProps>(button)) return null;
        // A button's own selected prop, even false, goes before the group's list.
        const { value = '', selected: isSelected, onPress } = button.props;
        return cloneElement(button, {
          selected: isSelected ?? selected.includes(value),
          containerStyle: styles.button,
          // The button's own handler runs first, then the group reports. In an exclusive group,
          // pressing the chosen button reports it again and doesn't clear it.
          onPress: (event) => {
            onPress?.(event);
            onChange?.(exclusive ? [value] : toggle(selected, value));
          },
        });
      })}
    </View>
  );
}

/**
 * Builds a new array and leaves the caller's untouched; a new value goes to the end.
 */
const toggle = (selected: readonly string[], value: string) =>
  selected.includes(value) ? selected.filter((other) => other !== value) : [...selected, value];

/**
 * ToggleButton puts this after its own container style, so it replaces the side margin there.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  button: { marginHorizontal: DIMENSIONS.metrics.gridSize / 2 },
});
