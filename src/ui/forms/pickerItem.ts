import type { StyleProp, ViewStyle } from 'react-native';

/** Labels are unique within a list. */
export type PickerItem<Value extends string | number = string> = { label: string; value: Value };

export type PickerProps<Value extends string | number = string> = {
  items: readonly PickerItem<Value>[];
  value?: Value;
  onValueChange: (value: Value) => void;
  isError?: boolean;
  /** Where the system's own picker is used as it is, it can't be switched off. */
  disabled?: boolean;
  accessibilityLabel?: string;
  /** The id of the line that says what is wrong, which browsers read with the field. */
  describedBy?: string;
  accessibilityValue?: { text?: string };
  /** The button that ends choosing, on phones that choose in a sheet. */
  confirmLabel?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};
