/*
 * Follows isMissing through the life of one request on one page. The store is the real one, while
 * time and the sheet are fakes that the test moves by hand.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { useStore } from '@/app/store/useStore';
import {
  BottomSheetActionsContext,
  BottomSheetStateContext,
} from '@/ui/sheets/bottomSheetContexts';
import { useResumePaymentRequest } from './useResumePaymentRequest';

/**
 * The wrapper reads this when it renders, so a new value reaches the hook only with the next
 * rerender().
 */
let isOpen = false;
const sheet = {
  closeBottomSheet: jest.fn(),
  showBottomSheet: jest.fn(),
  onBottomSheetClosed: jest.fn(),
};
const client = new QueryClient();
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={client}>
    <BottomSheetStateContext value={{ isOpen }}>
      <BottomSheetActionsContext value={sheet}>{children}</BottomSheetActionsContext>
    </BottomSheetStateContext>
  </QueryClientProvider>
);

beforeEach(() => {
  jest.useFakeTimers();
  useStore.getState().resetPaymentRequestSlice();
});
afterEach(() => jest.useRealTimers());

test('a request that another tab shows is missing here, and again once nothing stands for it', () => {
  const { result, rerender } = renderHook(() => useResumePaymentRequest({ isCutOff: false }), {
    wrapper,
  });
  expect(result.current.isMissing).toBe(false);
  act(() => useStore.getState().updateByNewTransactionPoll('pending', 'a'));
  // The store counts it as displayed, but noteShown() hasn't run here: shownPlace is still null.
  act(() => useStore.getState().markCurrentStateAsDisplayed());
  expect(result.current.isMissing).toBe(true);

  act(() => result.current.noteShown());
  isOpen = true;
  rerender();
  // An open sheet keeps the timer from starting, so even 60 seconds change nothing.
  act(() => jest.advanceTimersByTime(60_000));
  expect(result.current.isMissing).toBe(false);

  // The question that took its place was closed.
  isOpen = false;
  rerender();
  expect(result.current.isMissing).toBe(false);
  // This is the whole PAUSE: the timer clears shownPlace, and the request is missing again.
  act(() => jest.advanceTimersByTime(1_000));
  expect(result.current.isMissing).toBe(true);
});
