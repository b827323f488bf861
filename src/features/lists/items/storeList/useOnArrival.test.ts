/*
 * Checks that the callback runs at the first focus and not at a later one, with focus played by a
 * variable.
 */
import { renderHook } from '@testing-library/react';
import { useEffect as mockEffect } from 'react';
import { useOnArrival } from './useOnArrival';

/**
 * The mocked hook reads it while rendering, so a new value counts only after a rerender, as in the
 * loop below.
 */
let mockIsFocused = false;
jest.mock('@react-navigation/native', () => ({
  useFocusEffect: (effect: () => void) =>
    mockEffect(() => (mockIsFocused ? effect() : undefined), [effect, mockIsFocused]),
}));

test('what a link points at shows once: when the screen is there and has it', () => {
  const show = jest.fn();
  const { rerender } = renderHook(({ isAskedFor }) => useOnArrival(isAskedFor, show), {
    initialProps: { isAskedFor: true },
  });
  expect(show).not.toHaveBeenCalled();
  for (const focus of [true, false, true]) {
    mockIsFocused = focus;
    rerender({ isAskedFor: true });
    expect(show).toHaveBeenCalledTimes(1);
  }
});
