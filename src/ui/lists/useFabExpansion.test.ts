/*
 * Feeds the hook scroll events under fake timers and checks when `isExpanded` changes with the
 * default limits of 20 and 1. The state is read from the store itself, since a change there
 * doesn't render the hook again.
 */
import { act, renderHook } from '@testing-library/react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useFabExpansion } from './useFabExpansion';

test('the button makes way for the list and comes back when the list rests at its top', () => {
  jest.useFakeTimers();
  const { result } = renderHook(useFabExpansion);
  const isExpanded = () => result.current.expansion.getState().isExpanded;
  const scrollTo = (y: number) =>
    act(() =>
      result.current.onScroll({
        nativeEvent: { contentOffset: { x: 0, y } },
      } as NativeSyntheticEvent<NativeScrollEvent>),
    );
  // Longer than the 120 ms after which the hook takes the list to be at rest, so the timer of the
  // last event has run.
  const rest = () => act(() => jest.advanceTimersByTime(500));

  scrollTo(20);
  expect(isExpanded()).toBe(true);
  scrollTo(21);
  expect(isExpanded()).toBe(false);
  // 5 is neither above 20 nor below 1, so even a rest there leaves the button as it was.
  scrollTo(5);
  rest();
  expect(isExpanded()).toBe(false);
  scrollTo(0);
  expect(isExpanded()).toBe(false);
  rest();
  expect(isExpanded()).toBe(true);
});
