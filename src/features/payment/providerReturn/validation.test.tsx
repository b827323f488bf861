/*
 * Checks the waiting hook against a faked server and a faked clock. `open` renders the hook with
 * its own query client, `pass` moves the time on, and each test changes what `mockSend` answers
 * between two such steps.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { AppStorage } from '@/app/storage/appStorage';
import { PAYMENTS_KEYS } from '../data/queryKeys';
import { useLinkAccountValidationScreenState } from './useLinkAccountValidationScreenState';

const mockSend = jest.fn();
// The factory is hoisted above the constants, so `mockSend` may only be read when the hook runs,
// hence the inner function.
jest.mock('@/app/cache/useRequest', () => ({ useRequest: () => mockSend }));
jest.mock('../data/useIsPaymentEnabled', () => ({ useIsPaymentEnabled: () => true }));

const answer = (canPay: boolean) => ({ paymentStatus: { canPay } });
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

function open() {
  const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  client.setQueryData(PAYMENTS_KEYS.paymentStatus, {
    paymentStatus: { canPay: false, progress: null, seamlessPay: {} },
  } as never);
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  const { result } = renderHook(() => useLinkAccountValidationScreenState(10_000), { wrapper });
  return {
    result,
    // Reads the cache rather than the hook, to show that other screens would see the new status
    // too.
    canPay: () => client.getQueryData(PAYMENTS_KEYS.paymentStatus)?.paymentStatus?.canPay,
  };
}

beforeEach(() => {
  jest.useFakeTimers();
  // The reset also drops answers and implementations left by the test before.
  mockSend.mockReset().mockResolvedValue(answer(false));
  // Without a mandate id the hook's query stays disabled.
  AppStorage.setString('PAYMENT_MANDATE_ID', 'm-1');
});
afterEach(() => jest.useRealTimers());

test('a lost look is made up for by the next, and the good news holds everywhere at once', async () => {
  mockSend.mockRejectedValueOnce(new TypeError('Failed to fetch'));
  const { result, canPay } = open();
  // At 1.9 s the pause of 2 s isn't over, so there has been no second look.
  await pass(1_900);
  expect(result.current.showResult).toBe(false);
  mockSend.mockResolvedValue(answer(true));
  // Now at 4.1 s: a later look has brought the good answer, well before the time-out at 10 s.
  await pass(2_200);
  expect(result.current).toEqual({ showResult: true, isValidationSuccessful: true });
  expect(canPay()).toBe(true);
  // Passes the time-out, which must leave the success alone.
  await pass(10_000);
  expect(result.current.isValidationSuccessful).toBe(true);
});

test('who has read that it takes longer isn’t told otherwise by a late answer', async () => {
  const { result } = open();
  await pass(7_900);
  // From 7.9 s on an answer takes 5 s, so none can arrive before 12.9 s.
  mockSend.mockImplementation(
    () => new Promise((resolve) => setTimeout(() => resolve(answer(true)), 5_000)),
  );
  // At 10.1 s the time-out has struck first.
  await pass(2_200);
  expect(result.current).toEqual({ showResult: true, isValidationSuccessful: false });
  // By 20.1 s the late answer is in, and the result still stands.
  await pass(10_000);
  expect(result.current.isValidationSuccessful).toBe(false);
});
