/*
 * Shows a date in a text field that brings up no keyboard, with a date picker beside it. A touch,
 * or the focus while a screen reader is on, makes the picker visible. The chosen day comes back as
 * ISO text and goes to `onChange` as a Date. The field keeps only whether the picker is open: the
 * date it shows is the `value` it is given.
 */
import { useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { Keyboard, type TextInputInstance } from 'react-native';
import { formatDate } from '@/app/dates/formatDate';
import { useA11yStore } from '@/app/device/useA11yStore';
import { useThemedStyles } from '@/theme/themedStyles';
import { memoControl } from '../memoControl';
import { getToday } from './calendarDate';
import { dateFieldStyles } from './dateFieldStyles';
import { DATE_FORMAT, type DateFormInputProps } from './dateFormInputProps';
import { Datepicker } from './Datepicker';
import { FormInput } from './FormInput';

/** A date that is chosen, not typed: touching the field opens the date picker. */
export const DateFormInput = memoControl(function DateFormInput({
  ref,
  value,
  onChange,
  onBlur,
  placeholder = formatDate(getToday(), { format: DATE_FORMAT }),
  pickerPlaceholder = getToday(),
  minimumDate,
  maximumDate,
  confirmLabel,
  locale,
  takesMistakes: _takesMistakes,
  style,
  ...props
}: DateFormInputProps) {
  const { styles } = useThemedStyles(dateFieldStyles);
  const field = useRef<TextInputInstance>(null);
  // The field needs a ref of its own to give up the focus, and the caller's ref gets the same
  // instance.
  useImperativeHandle(ref, () => field.current!);
  const [isPickerVisible, setIsPickerVisible] = useState(false);
  useLayoutEffect(() => {
    // Once the picker is closed the focus goes too, so that a screen reader can give it again and
    // reopen the picker.
    if (!isPickerVisible && field.current?.isFocused()) field.current.blur();
  }, [isPickerVisible]);
  return (
    <>
      <FormInput
        ref={field}
        testID="dateFormInput"
        {...props}
        editable
        showSoftInputOnFocus={false}
        placeholder={placeholder}
        value={formatDate(value, { format: DATE_FORMAT })}
        onTouchStart={(event) => {
          // Another field may have left its keyboard open.
          Keyboard.dismiss();
          if (isPickerVisible) onBlur?.(event);
          setIsPickerVisible(!isPickerVisible);
        }}
        onFocus={(event) => {
          // Android's screen reader gives the field the focus without touching it.
          if (useA11yStore.getState().screenReaderEnabled) setIsPickerVisible(true);
          // This handler replaces the one that came with the props, so it has to call that one
          // itself.
          props.onFocus?.(event);
        }}
        style={[styles.field, style]}
      />
      <Datepicker
        visible={isPickerVisible}
        value={value ?? pickerPlaceholder}
        onValueChange={(isoText) => onChange?.(new Date(isoText))}
        onDismiss={() => setIsPickerVisible(false)}
        {...{ minimumDate, maximumDate, confirmLabel, locale }}
      />
    </>
  );
});
