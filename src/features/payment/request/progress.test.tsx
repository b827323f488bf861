/*
 * Checks the two ways in which the progress sheet goes: through its own onFailed when the store
 * gives up the request, and through the sheet's close function when the connection is cut. The
 * first test drives the real store through its actions and renders the sheet itself. The second
 * runs only the hook, with a confirmation placed in the mutation cache and a stubbed sheet
 * context.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, render, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { useStore } from '@/app/store/useStore';
import { BottomSheetActionsContext } from '@/ui/sheets/bottomSheetContexts';
import { PAYMENTS_SEAMLESS_PAY_KEYS } from '../data/queryKeys';
import { TransactionInProgressSheet } from './TransactionInProgressSheet';
import { useTransactionProgress } from './useTransactionProgress';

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
  // Both cases share one store, so each resets it first. Then the request comes in, is displayed
  // and is confirmed, in the order of real use.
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

test('a connection that goes right after the press takes the sheet along, also before it shows', () => {
  const client = new QueryClient();
  const mutationKey = PAYMENTS_SEAMLESS_PAY_KEYS.authorizeSeamlessPayTransaction;
  const confirmation = { mutationKey, mutationFn: () => new Promise(() => {}) };
  // The promise never settles, so the confirmation stays under way for the whole test.
  void client.getMutationCache().build(client, confirmation).execute(undefined);
  const close = jest.fn();
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={client}>
      <BottomSheetActionsContext value={{ showBottomSheet: () => close } as never}>
        {children}
      </BottomSheetActionsContext>
    </QueryClientProvider>
  );
  const initialProps = { isCutOff: false };
  const { rerender } = renderHook(useTransactionProgress, { wrapper, initialProps });
  expect(close).not.toHaveBeenCalled();
  // Nothing but isCutOff differs between the two renders, so the one closing comes from it.
  rerender({ isCutOff: true });
  expect(close).toHaveBeenCalledTimes(1);
});
