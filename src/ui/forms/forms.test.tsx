/*
 * Tests the form controls in a rendered page, through the roles and names that a screen reader
 * would meet. The controls are controlled by their parent, so some tests hold the value still to
 * see what is reported, and one keeps it in a small parent component to let typing take effect.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { AutoSuggestInput } from './AutoSuggestInput';
import { CurrencyFormInput } from './CurrencyFormInput';
import { isPastedCode } from './isPastedCode';
import { ToggleButton } from './ToggleButton';
import { ToggleButtonGroup } from './ToggleButtonGroup';

// The length counts characters and not digits: "12ab56" and " -1234" pass with six, while "ab3456"
// is as long but doesn't begin with a number.
test.each([
  ['123456', true],
  ['12345', false],
  ['1234567', false],
  ['12ab56', true],
  [' -1234', true],
  ['ab3456', false],
  ['', false],
])('the clipboard text "%s" is a code of six: %p', (text, expected) => {
  expect(isPastedCode(text, 6)).toBe(expected);
});

test('an emptied amount comes back when the form keeps it', () => {
  // The mock takes the change without passing a new value, as a form does that refuses an empty
  // amount.
  const props = { currency: '€', label: 'Amount', onChangeText: jest.fn() };
  const { rerender } = render(<CurrencyFormInput {...props} value="12" />);
  const field = screen.getByRole<HTMLInputElement>('textbox', { name: 'Amount' });
  fireEvent.change(field, { target: { value: '' } });
  expect(field.value).toBe('');
  expect(props.onChangeText).toHaveBeenCalledWith('');
  // Until here the field shows the customer's own text; on leaving, it goes back to the value of
  // the form.
  fireEvent.blur(field);
  expect(field.value).toBe('12');

  // The other way round: a new value from the form replaces what was typed, without waiting for a
  // blur.
  fireEvent.change(field, { target: { value: '13' } });
  rerender(<CurrencyFormInput {...props} value="" />);
  expect(field.value).toBe('');
});

// The first row shows that an exclusive choice can't be pressed away. The last two cover removing
// and adding, where the order of the others stays.
test.each([
  [true, ['a'], 'a', ['a']],
  [true, ['a'], 'b', ['b']],
  [false, ['a', 'b'], 'a', ['b']],
  [false, ['a', 'b'], 'c', ['a', 'b', 'c']],
])('exclusive %p: with %j, pressing %s chooses %j', (exclusive, selected, pressed, expected) => {
  const onChange = jest.fn();
  render(
    <ToggleButtonGroup exclusive={exclusive} selected={selected} onChange={onChange}>
      {['a', 'b', 'c'].map((value) => (
        <ToggleButton key={value} title={value} value={value} />
      ))}
    </ToggleButtonGroup>,
  );
  fireEvent.click(screen.getByRole('button', { name: pressed }));
  expect(onChange).toHaveBeenCalledWith(expected);
});

test('suggestions come with typing, stay for the keyboard, and go with a choice', async () => {
  const onSelectItem = jest.fn();
  const onBlur = jest.fn();
  // Just one town has a postcode, so the test can tell that the whole item is handed over and not
  // its label alone.
  const towns = [{ label: '1000 Brussels', postcode: '1000' }, { label: '1020 Laken' }];
  // Keeps the text, so that the input sees its value change. It starts with "10" because a change
  // event to the same text wouldn't fire.
  function Town() {
    const [text, setText] = useState('10');
    return (
      <AutoSuggestInput
        label="Town"
        value={text}
        onChangeText={setText}
        onSelectItem={onSelectItem}
        onBlur={onBlur}
        suggestions={towns}
      />
    );
  }
  render(<Town />);
  const field = screen.getByRole('textbox', { name: 'Town' });
  const type = (value: string) => fireEvent.change(field, { target: { value } });
  // The focus alone opens nothing, even with a text and suggestions at hand.
  act(() => field.focus());
  expect(screen.queryByRole('option')).toBeNull();
  type('1');
  expect(screen.queryByRole('option')).toBeNull();
  // One character was too few, three are enough. Both towns appear although "1000 Brussels"
  // doesn't contain "102": the input doesn't filter what it is given.
  type('102');
  expect(screen.getAllByRole('option')).toHaveLength(2);

  const row = screen.getByRole('option', { name: '1000 Brussels' });
  // Moving from the field into its list isn't leaving the input, so no blur may be reported.
  act(() => row.focus());
  expect(onBlur).not.toHaveBeenCalled();
  fireEvent.click(row);
  expect(onSelectItem).toHaveBeenCalledWith(towns[0]);
  expect(screen.queryByRole('option')).toBeNull();
  // A choice closes the list and returns the focus to the field, which must not open it again.
  expect(document.activeElement).toBe(field);

  type('1020');
  // The arrow moves the real focus to the first row, so Escape has to be sent to that row and not
  // to the field.
  fireEvent.keyDown(field, { key: 'ArrowDown' });
  expect(document.activeElement?.textContent).toBe('1000 Brussels');
  fireEvent.keyDown(document.activeElement!, { key: 'Escape' });
  await waitFor(() => expect(screen.queryByRole('option')).toBeNull());
  expect(document.activeElement).toBe(field);

  // Differs from the "1020" typed before, so the change fires and opens the list again.
  type('102');
  act(() => field.blur());
  // Exactly once over the whole test: neither the moves into the list nor the way back counted as
  // a blur.
  expect(onBlur).toHaveBeenCalledTimes(1);
  // What lies below may only move once the press that took the focus has counted.
  expect(screen.queryAllByRole('option')).toHaveLength(2);
  // The list closes a moment after the blur, so its end has to be awaited.
  await waitFor(() => expect(screen.queryByRole('option')).toBeNull());
});
