import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, render } from '@testing-library/react';
import { useStore } from '@/app/store/useStore';
import { TransactionInProgressSheet } from './TransactionInProgressSheet';

const app = () => useStore.getState();

test.each([
  [
    'stays until a result takes its place',
    () => app().updateByNewTransactionPoll('approved', 'a'),
    0,
  ],
  [
    'ends with a request that the back end has forgotten',
    () => app().markTransactionAsHandled(),
    1,
  ],
])('the sheet that nobody can close %s', (_case, report, closings) => {
  app().resetPaymentRequestSlice();
  app().updateByNewTransactionPoll('pending', 'a');
  app().markCurrentStateAsDisplayed();
  app().startOptimisticProcessing();
  const onFailed = jest.fn();
  render(
    <QueryClientProvider client={new QueryClient()}>
      <TransactionInProgressSheet onFailed={onFailed} />
    </QueryClientProvider>,
  );
  expect(onFailed).not.toHaveBeenCalled();
  act(report);
  expect(onFailed).toHaveBeenCalledTimes(closings);
});
