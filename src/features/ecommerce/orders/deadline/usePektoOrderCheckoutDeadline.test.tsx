import { act, renderHook } from '@testing-library/react';
import { usePektoOrderCheckoutDeadline } from './usePektoOrderCheckoutDeadline';

const mockNotAmendable = jest.fn();
const mockNotOrderable = jest.fn();
jest.mock('./usePektoOrderNotAmendableAlert', () => ({
  usePektoOrderNotAmendableAlert: () => mockNotAmendable,
}));
jest.mock('./usePektoOrderNotOrderableAlert', () => ({
  usePektoOrderNotOrderableAlert: () => mockNotOrderable,
}));

const MINUTE = 60_000;
const inMinutes = (minutes: number) => new Date(Date.now() + minutes * MINUTE).toISOString();

const count = (deadline: string, isAmendingOrder = false) =>
  renderHook(usePektoOrderCheckoutDeadline, {
    initialProps: { deadline, isAmendingOrder, handoverPoint: null, orderId: '1' },
  });
const pass = (minutes: number) => act(() => jest.advanceTimersByTime(minutes * MINUTE));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('a phone that slept is told of the deadline when it wakes, once for all open baskets', () => {
  const deadline = inMinutes(20);
  const first = count(deadline);
  count(deadline);
  expect(first.result.current.minutesUntilOrderDeadline).toBe(20);
  jest.setSystemTime(Date.now() + 25 * MINUTE);
  act(() => jest.advanceTimersByTime(1_000));
  expect(first.result.current.showOrderDeadlineCountdown).toBe(false);
  expect(mockNotOrderable).toHaveBeenCalledTimes(1);
  expect(mockNotAmendable).not.toHaveBeenCalled();
});

test('another time slot has another deadline', () => {
  const { rerender, result } = count(inMinutes(10), true);
  pass(5);
  const deadline = inMinutes(60);
  rerender({ deadline, isAmendingOrder: true, handoverPoint: null, orderId: '1' });
  pass(10);
  expect(mockNotAmendable).not.toHaveBeenCalled();
  expect(result.current.minutesUntilOrderDeadline).toBe(50);
  pass(51);
  expect(mockNotAmendable).toHaveBeenCalledTimes(1);
});

test('a deadline that has passed before is no news', () => {
  count(inMinutes(-1));
  pass(2);
  expect(mockNotOrderable).not.toHaveBeenCalled();
});
