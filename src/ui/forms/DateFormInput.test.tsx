/*
 * Checks which dates reach `onChange` from the browser's field and from the one on phones. The
 * browser's field is fed text through change events on its input. The one on phones gets its date
 * from a mocked system dialog with two buttons, so finding "Leave" on the screen means that the
 * dialog is open.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { useA11yStore } from '@/app/device/useA11yStore';
import { toDateFieldText } from './calendarDate';
import { DateFormInput } from './DateFormInput.web';
import { DateFormInput as PhoneDateFormInput } from './DateFormInput.tsx';

type DialogProps = { onValueChange: (event: object, date: Date) => void; onDismiss: () => void };

/** The system's dialog, in which the customer takes a date or leaves. */
jest.mock('@react-native-community/datetimepicker', () => ({
  __esModule: true,
  default: ({ onValueChange, onDismiss }: DialogProps) => (
    <>
      <button type="button" onClick={() => onValueChange({}, new Date(1990, 0, 31))}>
        Choose
      </button>
      <button type="button" onClick={onDismiss}>
        Leave
      </button>
    </>
  ),
}));

const TODAY = new Date(2024, 0, 31);

test('in the browser, a typed date counts once it is whole and allowed', () => {
  const onChange = jest.fn();
  render(<DateFormInput label="Date" maximumDate={TODAY} onChange={onChange} />);
  const field = screen.getByLabelText<HTMLInputElement>('Date');
  act(() => field.focus());
  // The first is a year still being typed: as text it sorts before the maximum, so
  // `readDateFieldText` has to refuse it. The second is a day past the maximum, and the third is
  // the maximum itself, which is allowed.
  for (const value of ['0199-01-31', '2024-02-01', '2024-01-31'])
    fireEvent.change(field, { target: { value } });
  expect(onChange.mock.calls.map(([date]) => toDateFieldText(date))).toEqual(['2024-01-31']);
});

test('in the browser, a form that judges for itself hears of every date', () => {
  const onChange = jest.fn();
  render(<DateFormInput label="Date" takesMistakes maximumDate={TODAY} onChange={onChange} />);
  const field = screen.getByLabelText<HTMLInputElement>('Date');
  act(() => field.focus());
  const typed = ['0026-01-31', '2031-05-06', ''];
  for (const value of typed) fireEvent.change(field, { target: { value } });
  // Even the emptied field is reported: `readAnyDay` has to return a Date for '', because only a
  // truthy result is passed on.
  expect(onChange.mock.calls.map(([date]) => toDateFieldText(date))).toEqual(typed);
});

function FirstDay() {
  const [date, setDate] = useState<Date | undefined>(new Date(1988, 3, 17, 12));
  return <DateFormInput label="Date" value={date} maximumDate={TODAY} onChange={setDate} />;
}

test('in the browser, a date that ends as none leaves the one from before', () => {
  render(<FirstDay />);
  const field = screen.getByLabelText<HTMLInputElement>('Date');
  act(() => field.focus());
  // May 6 is allowed and becomes the form's value. The date in 2031 is past the maximum, so on
  // blur the field hands back April 17, which it remembered when it got the focus.
  for (const value of ['1988-05-06', '2031-05-06']) fireEvent.change(field, { target: { value } });
  act(() => field.blur());
  expect(field.value).toBe('1988-04-17');
});

/**
 * The field on phones opens its dialog on touch start, so a click wouldn't do.
 */
function touch() {
  const target = screen.getByRole('textbox', { name: 'Date' });
  const touches = [{ identifier: 0, target, pageX: 1, pageY: 1 }];
  fireEvent.touchStart(target, { touches, changedTouches: touches });
}

test('on phones, a dialog left without choosing opens again at the next touch', () => {
  const onChange = jest.fn();
  render(<PhoneDateFormInput label="Date" onChange={onChange} />);
  touch();
  fireEvent.click(screen.getByText('Leave'));
  expect(screen.queryByText('Leave')).toBeNull();
  expect(onChange).not.toHaveBeenCalled();

  // A touch toggles the dialog. Had leaving it not reset that state, this one would close it
  // instead.
  touch();
  fireEvent.click(screen.getByText('Choose'));
  expect(screen.queryByText('Leave')).toBeNull();
  expect(onChange.mock.calls.map(([date]) => toDateFieldText(date))).toEqual(['1990-01-31']);
});

test('on phones, a screen reader that only gives the focus opens the dialog too', () => {
  render(<PhoneDateFormInput label="Date" />);
  const field = screen.getByRole('textbox', { name: 'Date' });
  act(() => field.focus());
  expect(screen.queryByText('Leave')).toBeNull();

  // A field that already has the focus reports no second one, so it has to lose it first.
  act(() => field.blur());
  act(() => useA11yStore.setState({ screenReaderEnabled: true }));
  act(() => field.focus());
  fireEvent.click(screen.getByText('Leave'));
  expect(screen.queryByText('Leave')).toBeNull();
  // The store outlives the test, so the flag is put back.
  act(() => useA11yStore.setState({ screenReaderEnabled: false }));
});
