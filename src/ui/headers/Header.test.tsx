/*
 * Checks the header's controls and banner by what a browser exposes: names, states, focus and
 * visible words. Each test renders one part by itself, without a whole header around it.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Header } from './Header';
import { HeaderBanner } from './HeaderBanner';

// The first item has words and no icon, so its `accessibilityLabel` is passed over. The third has
// both, and there the label for the icon wins over the drawn "New".
test('a control is named by its words, or by its label when it is a picture', () => {
  const action = jest.fn();
  render(
    <Header.NavButtons
      items={[
        { label: 'Reset', accessibilityLabel: 'ignored', action },
        { icon: 'FunctionalFilter', accessibilityLabel: 'Filter', badgeValue: 3 },
        { icon: 'FunctionalPlus', label: 'New', accessibilityLabel: 'Create list', disabled: true },
      ]}
    />,
  );
  const names = screen.getAllByRole('button').map((button) => button.getAttribute('aria-label'));
  expect(names).toEqual(['Reset', 'Filter', 'Create list']);
  fireEvent.click(screen.getByRole('button', { name: 'Reset' }));
  expect(action).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('button', { name: 'Create list' }).getAttribute('aria-disabled')).toBe(
    'true',
  );
});

// The label changes from On to Off together with the state. If the control were keyed by its
// label, it would be mounted anew and lose the focus; `isChecked` gives it a key that stays.
test('who switches a heart in the header by keyboard stays on it', () => {
  const heart = (isChecked: boolean) => (
    <Header.NavButtons
      items={[{ icon: 'FunctionalPlus', accessibilityLabel: isChecked ? 'Off' : 'On', isChecked }]}
    />
  );
  const { rerender } = render(heart(false));
  screen.getByRole('button', { name: 'On' }).focus();
  rerender(heart(true));
  expect(document.activeElement).toBe(screen.getByRole('button', { name: 'Off' }));
});

test('a disabled back button does nothing', () => {
  const onPress = jest.fn();
  render(
    <Header.BackButton
      backButtonIcon="FunctionalBack"
      accessibilityLabel="Back"
      disabled
      onPress={onPress}
    />,
  );
  fireEvent.click(screen.getByRole('button', { name: 'Back' }));
  expect(onPress).not.toHaveBeenCalled();
});

const press = () => {};

// The first row meets all three conditions, and each of the others lacks one: something to do,
// words, or the switch.
test.each([
  [{ link: true, linkText: 'More', onPress: press }, true],
  [{ link: true, linkText: 'More' }, false],
  [{ link: true, linkText: '', onPress: press }, false],
  [{ linkText: 'More', onPress: press }, false],
])('banner %#: the link line needs the switch, words and something to do', (settings, isShown) => {
  render(<HeaderBanner text="Free delivery" {...settings} />);
  expect(screen.queryByText('More') !== null).toBe(isShown);
});
