/*
 * Stacks a label, a picker and a line for a hint or an error. The label is also the picker's
 * accessible name, and the line below becomes its description. The caller's style and testID go to
 * the outer view, not to the picker.
 */
import { useId } from 'react';
import { View, type StyleProp, type TextStyle } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { memoControl } from '../memoControl';
import { FormInputLabel } from './FormInputLabel';
import { Picker } from './Picker';
import type { PickerProps } from './pickerItem';
import { SubLabel } from './SubLabel';

/**
 * The accessible name and description are left out of the choice, because they are derived from
 * the label and the line below.
 */
export type PickerFormInputProps<Value extends string | number = string> = Pick<
  PickerProps<Value>,
  'items' | 'value' | 'onValueChange' | 'isError' | 'confirmLabel' | 'style' | 'testID'
> & {
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  subLabel?: string;
  subLabelStyle?: StyleProp<TextStyle>;
};

/** A picker with the label and the line below that a field in a form has. */
export const PickerFormInput = memoControl(function PickerFormInput<Value extends string | number>({
  label,
  labelStyle,
  subLabel,
  subLabelStyle,
  isError = false,
  style,
  testID,
  ...props
}: PickerFormInputProps<Value>) {
  const { styles } = useThemedStyles(themedStyles);
  // Ties the picker to the line below. It is passed on only with a text, since SubLabel draws
  // nothing without one.
  const subLabelId = useId();
  return (
    <View testID={testID} style={[styles.container, style]}>
      <FormInputLabel label={label} labelStyle={labelStyle} />
      <Picker
        {...props}
        accessibilityLabel={label}
        describedBy={subLabel ? subLabelId : undefined}
        isError={isError}
        style={styles.picker}
      />
      <SubLabel
        isError={isError}
        text={subLabel}
        nativeID={subLabelId}
        testID={testID}
        style={subLabelStyle}
      />
    </View>
  );
});

/**
 * The outer view already keeps the distance to the sides, so the picker's own margin is set to
 * zero; otherwise it would stand further in than its label.
 */
const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  container: { marginHorizontal: spacing.m, marginBottom: spacing.s },
  // In a column, the flexible height of a picker in a row would be none at all.
  picker: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', marginHorizontal: 0 },
}));
