/*
 * Draws the platform's picker directly inside the shared frame, with no sheet and no state. The
 * choice goes to the caller and shows once it comes back as the value. Labels are the keys of the
 * entries, so they have to be unique.
 */
import { Picker as NativePicker } from '@react-native-picker/picker';
import { StyleSheet } from 'react-native';
import { useThemedStyles } from '@/theme/themedStyles';
import { PickerBox } from './PickerBox';
import type { PickerProps } from './pickerItem';

/** One choice of a list, with the system's own picker. */
export function Picker<Value extends string | number>({
  items,
  value,
  onValueChange,
  isError,
  style,
  testID,
}: PickerProps<Value>) {
  // The theme is needed for colours alone, which go in as props; the layout is static.
  const { colors } = useThemedStyles().theme;
  return (
    <PickerBox isError={isError} style={style} testID={testID}>
      <NativePicker
        accessibilityRole="spinbutton"
        dropdownIconColor={colors.colorNeutral600}
        selectedValue={value}
        onValueChange={(chosen) => onValueChange(chosen)}
        style={styles.picker}
      >
        {items.map((item) => (
          <NativePicker.Item
            key={item.label}
            label={item.label}
            value={item.value}
            color={colors.colorNeutral900}
          />
        ))}
      </NativePicker>
    </PickerBox>
  );
}

const styles = StyleSheet.create({ picker: { flex: 1 } });
