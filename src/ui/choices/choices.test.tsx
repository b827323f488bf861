/*
 * Checks the choice controls through their roles and names, as assistive technology finds them.
 * Most tests press or move the focus, then compare the accessible state and the calls that reached
 * a mocked handler.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { OperationType } from '@/app/numbers/updateCount';
import { AmountPicker } from './AmountPicker';
import { RadioButton } from './RadioButton';
import { RadioGroup } from './RadioGroup';
import { RoundedCheckbox } from './RoundedCheckbox';
import { SegmentedControl } from './SegmentedControl';

/**
 * Throws when no element, or more than one, has this role and name, so a press can't silently
 * miss.
 */
const press = (role: string, name: string) => fireEvent.click(screen.getByRole(role, { name }));
const isChecked = (name: string) =>
  screen.getByRole('radio', { name }).getAttribute('aria-checked') === 'true';

// The second press must not undo the choice, yet it is still reported: hence two calls with the
// button checked.
test('a radio button that nobody controls stays chosen; a controlled one waits for its caller', () => {
  const onPress = jest.fn();
  const { rerender } = render(<RadioButton title="Own" onPress={onPress} />);
  press('radio', 'Own');
  press('radio', 'Own');
  expect(isChecked('Own')).toBe(true);
  expect(onPress).toHaveBeenCalledTimes(2);

  // The same button is drawn again, so the choice it has kept from before must give way to
  // checked={false}, and the press after that must not bring it back.
  rerender(<RadioButton title="Own" checked={false} onPress={onPress} />);
  press('radio', 'Own');
  expect(isChecked('Own')).toBe(false);
});

// It has neither a title nor a handler; its name comes from the accessibilityLabel alone.
test('a radio button that only shows a state tells all of it', () => {
  render(<RadioButton accessibilityLabel="Sold out" checked={false} disabled />);
  expect(screen.getByRole('radio', { name: 'Sold out' }).getAttribute('aria-disabled')).toBe(
    'true',
  );
});

// The three keys lead from 11 h to 13 h, then past the disabled 14 h to 15 h, then round the end
// to 11 h. With actsAtOnce the focus takes the same path, but nothing is chosen on the way.
test.each([
  [false, ['13 h', '15 h', '11 h']],
  [true, []],
])('the arrow keys choose what they reach, unless that acts at once (%s)', (actsAtOnce, chosen) => {
  const onChoose = jest.fn();
  render(
    <RadioGroup actsAtOnce={actsAtOnce}>
      {['11 h', '13 h', '14 h', '15 h'].map((time) => (
        <RadioButton
          key={time}
          title={time}
          disabled={time === '14 h'}
          onPress={() => onChoose(time)}
        />
      ))}
    </RadioGroup>,
  );
  // Coming into the group by focus chooses nothing: the first expected call is for 13 h.
  act(() => screen.getByRole('radio', { name: '11 h' }).focus());
  for (const key of ['ArrowRight', 'ArrowDown', 'ArrowDown'])
    fireEvent.keyDown(document.activeElement!, { key });
  expect(document.activeElement).toBe(screen.getByRole('radio', { name: '11 h' }));
  expect(onChoose.mock.calls.flat()).toEqual(chosen);
});

test('a checkbox without a handler leaves the word to the row around it', () => {
  render(<RoundedCheckbox checked />);
  expect(screen.queryByRole('checkbox')).toBeNull();
});

// Objects and plain strings as values must lead to the same event, so one expected event serves
// both.
test('a segmented control reports the chosen segment as the system does', () => {
  const onChange = jest.fn();
  const values = [{ text: 'Pick-up' }, { text: 'Delivery' }];
  const { rerender } = render(<SegmentedControl values={values} onChange={onChange} />);
  press('button', 'Delivery');
  const event = { nativeEvent: { selectedSegmentIndex: 1, value: 'Delivery' } };
  expect(onChange).toHaveBeenCalledWith(event);

  rerender(
    <SegmentedControl values={['Pick-up', 'Delivery']} selectedIndex={1} onChange={onChange} />,
  );
  expect(screen.getByRole('button', { pressed: true }).textContent).toBe('Delivery');
  press('button', 'Delivery');
  expect(onChange).toHaveBeenLastCalledWith(event);

  // The calls from above would otherwise still count and fail the last expectation.
  onChange.mockClear();
  rerender(<SegmentedControl values={values} enabled={false} onChange={onChange} />);
  press('button', 'Delivery');
  expect(onChange).not.toHaveBeenCalled();
});

// No minimum is given, so the lower limit met here is the picker's own.
test('an amount stops at its limits and reports only what it applied', () => {
  const onCountChange = jest.fn();
  render(
    <AmountPicker
      defaultCount={2}
      maximum={3}
      onCountChange={onCountChange}
      accessibilityLabelSubtract="Fewer"
      accessibilityLabelAdd="More"
    />,
  );
  // From 2 the count goes to 3, stays there, then falls to 2 and 1 and stays again. Five presses
  // thus make three reports.
  for (const name of ['More', 'More', 'Fewer', 'Fewer', 'Fewer']) press('button', name);
  expect(onCountChange.mock.calls).toEqual([
    [3, OperationType.Add],
    [2, OperationType.Subtract],
    [1, OperationType.Subtract],
  ]);
});
