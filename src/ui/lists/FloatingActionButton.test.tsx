/*
 * Checks that the button moves up by the height a toast covers, and comes back down when nothing
 * is covered any more.
 */
import { act, render, screen } from '@testing-library/react';
import { withInsets } from '@/app/testing/withInsets';
import { useToastStore } from '../toasts/toastStore';
import { FloatingActionButton } from './FloatingActionButton';

/**
 * The test id is on the pressable part, while the transform is on the frame around it.
 */
const getLift = () => getComputedStyle(screen.getByTestId('add').parentElement!).transform;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a toast stands below the button, not on it', () => {
  render(<FloatingActionButton text="Add" testID="add" />, withInsets());
  // One second is well past the default animation of 200 ms, so the lift has reached its end.
  const cover = (height: number) => {
    act(() => useToastStore.getState().actions.setCoveredByToast(height));
    act(() => jest.advanceTimersByTime(1_000));
  };
  cover(60);
  expect(getLift()).toBe('translateY(-60px)');
  cover(0);
  expect(getLift()).toBe('translateY(0px)');
});
