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
    /**
     * Where dates are typed, `onChange` gets each of them, allowed or not, and an invalid date for half a one: the form
     * says itself what is wrong.
     */
    takesMistakes?: boolean;
  };

export const DATE_FORMAT = 'dd/MM/yyyy';
