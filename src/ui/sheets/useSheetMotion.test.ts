/*
 * Takes the hook from open to closed under fake timers, with the closing interrupted by a finger
 * on its way.
 */
import { act, renderHook } from '@testing-library/react';
import { useSheetMotion } from './useSheetMotion';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a sheet that was told to close goes on its way once the finger lets go of it', () => {
  const onClosed = jest.fn();
  const { result } = renderHook(() => useSheetMotion({ onClosed }));
  const motion = result.current;
  act(() => motion.open());
  act(() => motion.measure(200));
  act(() => jest.runAllTimers());
  expect(result.current.phase).toBe('open');

  act(() => motion.close());
  // A finger that holds the sheet stops its animation.
  act(() => motion.offset.set(50));
  act(() => jest.runAllTimers());
  // The phase is still closing, so release starts slideOut again; without that the sheet would
  // stay where it was held.
  act(() => motion.release(0));
  act(() => jest.runAllTimers());
  expect(result.current.phase).toBe('closed');
  expect(onClosed).toHaveBeenCalledTimes(1);
});
