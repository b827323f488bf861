import type { BlurEvent, GestureResponderEvent } from 'react-native';
import type { DatepickerProps } from './Datepicker';
import type { FormInputProps } from './FormInput';

export type DateFormInputProps = Omit<FormInputProps, 'value' | 'onChange' | 'onBlur'> &
  Pick<DatepickerProps, 'minimumDate' | 'maximumDate' | 'confirmLabel' | 'locale'> & {
    value?: Date;
    onChange?: (date: Date) => void;
    onBlur?: (event: BlurEvent | GestureResponderEvent) => void;
    /** Where choosing starts as long as there is no value. */
    pickerPlaceholder?: Date;
  };

export const DATE_FORMAT = 'dd/MM/yyyy';
