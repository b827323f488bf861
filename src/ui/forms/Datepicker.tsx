import DateTimePicker from '@react-native-community/datetimepicker';
import { toNoon } from './calendarDate';

export type DatepickerProps = {
  visible: boolean;
  value: Date;
  /** Gets the chosen day as ISO text in UTC. */
  onValueChange: (isoText: string) => void;
  onDismiss: () => void;
  minimumDate?: Date;
  maximumDate?: Date;
  /** The button that ends choosing, on phones that choose in a sheet. */
  confirmLabel?: string;
  locale?: string;
};

/** The system's own date dialog. To leave it without choosing leaves the value as it was. */
export function Datepicker({
  visible,
  value,
  onValueChange,
  onDismiss,
  minimumDate,
  maximumDate,
}: DatepickerProps) {
  if (!visible) return null;
  return (
    <DateTimePicker
      mode="date"
      display="spinner"
      testID="datePicker"
      value={value}
      minimumDate={minimumDate}
      maximumDate={maximumDate}
      onDismiss={onDismiss}
      onValueChange={(_, date) => {
        onDismiss();
        onValueChange(toNoon(date).toISOString());
      }}
    />
  );
}
