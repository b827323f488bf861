/*
 * Checks that the suffix is held back while the payment status loads, but for no more than three
 * seconds, and that it stays once shown.
 */
import { act, renderHook } from '@testing-library/react';
import { useQRSuffix } from './useQRSuffix';

/**
 * The mock reads this on each call, so a test can change the status between two renders.
 */
let mockIsLoading = true;
jest.mock('@/features/payment', () => ({
  usePaymentStatus: () => ({
    isLoading: mockIsLoading,
    paymentStatus: { seamlessPay: { canPay: false } },
  }),
}));

test('a code waits three seconds for the payment at most, and is never taken away again', () => {
  jest.useFakeTimers();
  const slow = renderHook(useQRSuffix);
  expect(slow.result.current.suffix).toBeUndefined();
  act(() => jest.advanceTimersByTime(3_000));
  expect(slow.result.current).toEqual({ isLoading: false, suffix: expect.stringMatching(/0$/) });

  mockIsLoading = false;
  const { result, rerender } = renderHook(useQRSuffix);
  mockIsLoading = true;
  rerender();
  expect(result.current.suffix).toBeDefined();
  jest.useRealTimers();
});
