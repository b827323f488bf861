import { act, render, screen } from '@testing-library/react';
import { withInsets } from '@/app/testing/withInsets';
import { initialToast, useToastStore } from '../toasts/toastStore';
import { FloatingActionButton } from './FloatingActionButton';

const { setToast, setToastHeight } = useToastStore.getState().actions;
const wait = () => act(() => jest.advanceTimersByTime(1_000));
const getLift = () => getComputedStyle(screen.getByTestId('add').parentElement!).transform;

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  act(() => setToast(initialToast));
  jest.useRealTimers();
});

test('a toast stands below the button, not on it', () => {
  render(<FloatingActionButton text="Add" testID="add" />, withInsets());
  act(() => {
    setToastHeight(60);
    setToast({ visible: true, text: 'Not saved' });
  });
  wait();
  expect(getLift()).toBe('translateY(-60px)');
  act(() => setToast(initialToast));
  wait();
  expect(getLift()).toBe('translateY(0px)');
});
