/*
 * Runs the payment request slice inside the app's store, feeding it polls and optimistic updates
 * and checking where the request ends up.
 */
import { useStore } from '@/app/store/useStore';
import { Tracing } from '@/identity/tracing/tracing';

const app = () => useStore.getState();
/**
 * Sums up the current request as ID, status and displayed flag, or null when there is none.
 */
const place = () => {
  const request = app().currentTransaction;
  return request && [request.requestId, request.status, request.displayed];
};

// The tests share one store, so requests and history would otherwise carry over.
beforeEach(() => app().resetPaymentRequestSlice());

test('a request goes its way, whatever else is reported meanwhile', () => {
  const end = jest.fn();
  jest.spyOn(Tracing, 'startTransaction').mockReturnValue({ end });
  const { updateByNewTransactionPoll: poll } = app();

  // A result without a current request creates nothing.
  poll('approved', 'a');
  expect(place()).toBeNull();
  poll('created', 'a');
  // Ignored, as is the optimistic update after it: 'a' is still current and hasn't been displayed
  // yet.
  poll('pending', 'b');
  app().startOptimisticProcessing();
  expect(place()).toEqual(['a', 'PENDING_USER_AUTHORIZATION', false]);
  app().markCurrentStateAsDisplayed();
  app().startOptimisticProcessing();
  poll('authorized', 'a');
  expect(place()).toEqual(['a', 'PROCESSING_BY_HARVEL', false]);
  poll('approved', 'a');
  poll('approved', 'a');
  expect(place()).toEqual(['a', 'RESULT_FROM_HARVEL', false]);
  expect(end).toHaveBeenCalledTimes(1);

  app().markCurrentStateAsDisplayed();
  // Resuming a displayed result moves it to the history, where the ignored calls have left no
  // trace.
  app().resumeTransaction();
  expect(place()).toBeNull();
  expect(app().historicTransactions[0]?.debugHistory.map(({ action }) => action)).toEqual([
    'NETWORK_STATUS_PENDING',
    'MARK_AS_DISPLAYED',
    'OPTIMISTIC_UPDATE_PROCESSING',
    'NETWORK_STATUS_RESULT',
    'MARK_AS_DISPLAYED',
  ]);
});

test('who closes the app before a confirmation is answered comes back to a payment under way', () => {
  app().updateByNewTransactionPoll('pending', 'a');
  app().markCurrentStateAsDisplayed();
  // Clears the displayed flag; the network's report must get through all the same.
  app().resumeTransaction();
  app().updateByNewTransactionPoll('authorized', 'a');
  expect(place()).toEqual(['a', 'PROCESSING_BY_HARVEL', false]);
});

test('the last five requests are kept, newest first', () => {
  for (const id of ['1', '2', '3', '4', '5', '6']) {
    app().updateByNewTransactionPoll('created', id);
    // A poll without a status finishes the current request.
    app().updateByNewTransactionPoll(null);
  }
  expect(app().historicTransactions.map(({ requestId }) => requestId)).toEqual([
    '6',
    '5',
    '4',
    '3',
    '2',
  ]);
});
