/*
 * Reports a day on each turn of the wheel while the sheet stays open, and once more when the
 * button is pressed. Both ways go through `choose`, so the caller gets the same kind of ISO text
 * from either.
 */
import DateTimePicker from '@react-native-community/datetimepicker';
import { useThemedStyles } from '@/theme/themedStyles';
import { toNoon } from './calendarDate';
import { ConfirmSheet } from './ConfirmSheet';
import type { DatepickerProps } from './Datepicker';

/** The system's date wheel in a sheet: each turn counts, and the button ends it. */
export function Datepicker({
  visible,
  value,
  onValueChange,
  onDismiss,
  minimumDate,
  maximumDate,
  confirmLabel,
  locale,
}: DatepickerProps) {
  const { colors } = useThemedStyles().theme;
  const choose = (date: Date) => onValueChange(toNoon(date).toISOString());
  return (
    <ConfirmSheet
      isOpen={visible}
      confirmLabel={confirmLabel}
      onConfirm={() => {
        onDismiss();
        // A wheel that was never turned has reported nothing. If the form has no date yet, this
        // makes the day shown, such as today, the chosen one.
        choose(value);
      }}
      onClosed={onDismiss}
    >
      <DateTimePicker
        mode="date"
        display="spinner"
        testID="datePicker"
        textColor={colors.colorNeutral900}
        locale={locale}
        value={value}
        minimumDate={minimumDate}
        maximumDate={maximumDate}
        onValueChange={(_, date) => choose(date)}
      />
    </ConfirmSheet>
  );
}
