/*
 * Renders the buttons into a DOM and checks them as a customer meets them: by role and name, by
 * keys and clicks, by computed colours and sizes. Only the hit slop hook is tested without a view,
 * with a layout event made by hand. Where no `ThemeProvider` is around a button, the expected
 * colours are those of `yeltoColors`.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react';
import type { LayoutChangeEvent } from 'react-native';
import { toRgba } from '@/app/testing/toRgba';
import { dkmColors, yeltoColors } from '@/theme/palettes';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { ActionIconButton } from './ActionIconButton';
import { Button } from './Button';
import { FavoriteButton } from './FavoriteButton';
import { Pressable } from './Pressable';
import { PressableArea } from './PressableArea';
import { useAutoHitSlop } from './useAutoHitSlop';

/**
 * The focused element is looked up again for the key's release, as the press may have moved the
 * focus. These events don't set off a browser's own click, so a press has to come from the key
 * handlers.
 */
const press = (key: string) => {
  fireEvent.keyDown(document.activeElement ?? document.body, { key });
  fireEvent.keyUp(document.activeElement ?? document.body, { key });
};

// Half of what is missing to 48 goes to each side: (48 - 24) / 2 = 12 and (48 - 40) / 2 = 4. Sizes
// above 48 give 0, never a negative slop.
test.each([
  [24, 24, { left: 12, right: 12, top: 12, bottom: 12 }],
  [100, 40, { left: 0, right: 0, top: 4, bottom: 4 }],
  [60, 60, { left: 0, right: 0, top: 0, bottom: 0 }],
])('a view of %p by %p is grown to the size of a finger', (width, height, hitSlop) => {
  const { result } = renderHook(useAutoHitSlop);
  act(() =>
    result.current.onLayout({ nativeEvent: { layout: { width, height } } } as LayoutChangeEvent),
  );
  expect(result.current.hitSlop).toEqual(hitSlop);
});

// None of these roles is a button or a link, so Space is handled by `pressByKeyboard` and Enter by
// `Pressable` itself. The exact counts would reveal a key that both of them answer.
test.each(['radio', 'tab', 'menuitem', 'switch', 'checkbox'] as const)(
  'Enter and Space press a %s, once each',
  (role) => {
    const onPress = jest.fn();
    render(<Pressable accessibilityRole={role} accessibilityLabel="Choice" onPress={onPress} />);
    act(() => screen.getByRole(role, { name: 'Choice' }).focus());
    press('Enter');
    expect(onPress).toHaveBeenCalledTimes(1);
    press(' ');
    expect(onPress).toHaveBeenCalledTimes(2);
  },
);

test('a button draws in the colour of the brand around it', () => {
  render(
    <ThemeProvider theme="dkm">
      <Button.Primary title="Buy" />
    </ThemeProvider>,
  );
  const button = screen.getByRole('button', { name: 'Buy' });
  expect(toRgba(getComputedStyle(button).backgroundColor)).toBe(dkmColors.colorPrimary500);
});

// `accessible={false}` together with `disabled` is the case in which the area drops its handlers
// and tells the browser it is not disabled. Otherwise `aria-disabled` on the tile would hold for
// the button inside too.
test('a tile that leads nowhere leaves the buttons in it alone', () => {
  const onPress = jest.fn();
  render(
    <PressableArea accessible={false} disabled onPress={onPress} testID="tile">
      <Button.Primary title="Swap" />
    </PressableArea>,
  );
  fireEvent.click(screen.getByTestId('tile'));
  expect(onPress).not.toHaveBeenCalled();
  expect(screen.getByTestId('tile').getAttribute('aria-disabled')).not.toBe('true');
});

test('a disabled button is grey and does nothing', () => {
  const onPress = jest.fn();
  render(
    <Button.Primary
      title="Buy"
      disabled
      onPress={onPress}
      buttonStyle={{ backgroundColor: 'red' }}
    />,
  );
  const button = screen.getByRole('button', { name: 'Buy' });
  fireEvent.click(button);
  expect(onPress).not.toHaveBeenCalled();
  expect(toRgba(getComputedStyle(button).backgroundColor)).toBe(yeltoColors.colorNeutral200);
});

test('a loading button keeps its name and the focus, but presses do nothing', () => {
  const onPress = jest.fn();
  const { rerender } = render(<Button.Primary title="Save" onPress={onPress} />);
  const button = screen.getByRole('button', { name: 'Save' });
  act(() => button.focus());
  rerender(<Button.Primary title="Save" onPress={onPress} loading />);
  fireEvent.click(button);
  expect(onPress).not.toHaveBeenCalled();
  // Compares the element itself: it fails if loading replaces the button by a new one, or disables
  // it in a way that loses the focus.
  expect(document.activeElement).toBe(button);
  expect(button.getAttribute('aria-busy')).toBe('true');
});

test('an icon button is as big as it is told', () => {
  render(<ActionIconButton accessibilityLabel="Add" buttonSize={32} />);
  // The test DOM lays nothing out, so these sizes are the ones from the styles, not measured ones.
  const { width, height } = getComputedStyle(screen.getByRole('button', { name: 'Add' }));
  expect([width, height]).toEqual(['32px', '32px']);
});

// The component sets `checked`, while the query looks for `pressed`: the state has to arrive as
// `aria-pressed` on a button.
test('the favourite button tells whether it is on', () => {
  render(<FavoriteButton isFavorite accessibilityLabel="Remove from favourites" />);
  expect(
    screen.getByRole('button', { pressed: true, name: 'Remove from favourites' }),
  ).toBeTruthy();
});
