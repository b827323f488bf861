/*
 * Shows the chosen label in a pressable field and opens the system's wheel in a sheet. The sheet's
 * visibility is the one state kept here; the value belongs to the caller. Each turn of the wheel
 * is reported at once, so confirming has nothing to send except when no entry was chosen. Labels
 * serve as keys, so they have to differ within a list.
 */
import { Picker as NativePicker } from '@react-native-picker/picker';
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityFocus } from '../accessibility/useAccessibilityFocus';
import { PressableArea } from '../buttons/PressableArea';
import { Text } from '../text/Text';
import { ConfirmSheet } from './ConfirmSheet';
import { PickerBox } from './PickerBox';
import type { PickerProps } from './pickerItem';

/** The system's wheel needs more room than a field has, so it comes in a sheet. */
export function Picker<Value extends string | number>({
  items,
  value,
  onValueChange,
  isError,
  disabled = false,
  accessibilityLabel,
  accessibilityValue,
  confirmLabel,
  style,
  testID,
}: PickerProps<Value>) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const [isOpen, setIsOpen] = useState(false);
  // The ref sits on the pressable field, so that closing the sheet can bring the accessibility
  // focus back to where it was opened.
  const [fieldRef, focusField] = useAccessibilityFocus();
  // Undefined for a missing value and also for one that isn't in the list; the field then stays
  // without a text.
  const chosen = items.find((item) => item.value === value);

  // A text field may still hold the keyboard when this one is pressed. Nothing is dismissed on
  // closing.
  useEffect(() => {
    if (isOpen) Keyboard.dismiss();
  }, [isOpen]);

  // Leaves the value as the wheel last reported it: closing doesn't restore an earlier choice.
  const close = () => {
    setIsOpen(false);
    focusField();
  };
  const confirm = () => {
    // The wheel shows the first entry as long as nothing is chosen: to confirm is to take it.
    const [first] = items;
    // With entries "32" and "33" and no value, the wheel rests on "32" without having reported it,
    // so it is reported here. An existing choice isn't sent again, and an empty list reports
    // nothing.
    if (!chosen && first) onValueChange(first.value);
    close();
  };
  return (
    <PickerBox isFocused={isOpen} isError={isError} style={style} testID={testID}>
      <PressableArea
        ref={fieldRef}
        accessibilityRole="spinbutton"
        accessibilityLabel={accessibilityLabel}
        accessibilityValue={accessibilityValue ?? { text: chosen?.label }}
        accessibilityState={{ disabled, expanded: isOpen }}
        disabled={disabled}
        onPress={() => setIsOpen(true)}
        style={styles.field}
      >
        <Text.Body numberOfLines={1} style={[styles.value, disabled && styles.disabledValue]}>
          {chosen?.label}
        </Text.Body>
        <Icon source="FunctionalChevronDown" size={16} color={theme.colors.colorNeutral600} />
      </PressableArea>
      <ConfirmSheet
        isOpen={isOpen}
        confirmLabel={confirmLabel}
        onConfirm={confirm}
        onClosed={close}
      >
        <NativePicker
          selectedValue={value}
          onValueChange={(next) => onValueChange(next)}
          style={styles.wheel}
        >
          {items.map((item) => (
            <NativePicker.Item
              key={item.label}
              label={item.label}
              value={item.value}
              color={theme.colors.colorNeutral900}
            />
          ))}
        </NativePicker>
      </ConfirmSheet>
    </PickerBox>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  field: {
    flex: 1,
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.m,
  },
  value: { flex: 1, color: colors.colorNeutral900 },
  disabledValue: { color: colors.colorNeutral500 },
  wheel: { flex: 1 },
}));
