import { renderHook } from '@testing-library/react';
import { useOnArrival } from './useOnArrival';

let mockIsFocused = false;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockIsFocused }));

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
