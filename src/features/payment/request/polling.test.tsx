import { renderHook } from '@testing-library/react';
import { ClientError } from '@/app/server/clientError';
import { useStore } from '@/app/store/useStore';
import { getAppInstanceID } from '@/identity/provider/appInstanceId';
import { useSeamlessPayPollingTransaction } from './useSeamlessPayPollingTransaction';
import { useSeamlessPayTransactionAuthorizationTimeout } from './useSeamlessPayTransactionAuthorizationTimeout';

let mockPoll: object;
jest.mock('./data/useSeamlessPayActiveTransaction', () => ({
  useSeamlessPayActiveTransaction: () => mockPoll,
}));
const mockTimeOut = jest.fn();
jest.mock('./data/useSeamlessPayTimeoutTransaction', () => ({
  useSeamlessPayTimeoutTransaction: () => ({ mutate: mockTimeOut, isPending: false }),
}));

const request = (change: object = {}) => ({
  requestId: 'a',
  status: 'pending',
  appInstanceId: getAppInstanceID(),
  ...change,
});
const answer = (transaction: object) => ({
  data: { seamlessPayTransactionV2: transaction },
  isError: false,
  errorUpdateCount: 0,
});
const failure = (status: number, errorUpdateCount: number) => ({
  error: new ClientError({ status }, { query: '' }),
  isError: true,
  errorUpdateCount,
});

function poll(first: object) {
  mockPoll = first;
  const { rerender } = renderHook(() =>
    useSeamlessPayPollingTransaction({ enabled: true, errorMessage: 'no request' }),
  );
  return (next: object) => {
    mockPoll = next;
    rerender();
  };
}
const app = () => useStore.getState();

beforeEach(() => {
  app().resetPaymentRequestSlice();
  app().clearErrors();
});

test('a request for another phone of the customer is left to that phone', () => {
  const next = poll(answer(request({ appInstanceId: 'other', requestId: 'b' })));
  expect(app().currentTransaction).toBeNull();
  next(answer(request()));
  expect(app().currentTransaction?.requestId).toBe('a');
});

test('the customer hears of the first failure in a row only', () => {
  const next = poll(answer(request()));
  next(failure(500, 1));
  expect(app().currentError?.message).toBe('no request');
  app().clearErrors();
  next(failure(500, 2));
  expect(app().currentError).toBeNull();
  next(answer(request({ status: 'processing' })));
  next(failure(500, 3));
  expect(app().currentError?.message).toBe('no request');
  // It was one refusal among many answers: nothing has gone wrong.
  next(answer(request({ status: 'processing' })));
  expect(app().currentError).toBeNull();
});

test('a request that the back end has forgotten is over', () => {
  poll(answer(request()))(failure(404, 1));
  expect(app().currentTransaction).toBeNull();
  expect(app().currentError).toBeNull();
});

test('a request ends 90 seconds after it was first seen, also when the connection was lost meanwhile', () => {
  jest.useFakeTimers();
  const { rerender } = renderHook(useSeamlessPayTransactionAuthorizationTimeout, {
    initialProps: request() as never,
  });
  jest.advanceTimersByTime(60_000);
  rerender(undefined);
  jest.advanceTimersByTime(20_000);
  rerender(request() as never);
  jest.advanceTimersByTime(9_000);
  expect(mockTimeOut).not.toHaveBeenCalled();
  jest.advanceTimersByTime(3_000);
  expect(mockTimeOut).toHaveBeenCalled();
  jest.useRealTimers();
});
