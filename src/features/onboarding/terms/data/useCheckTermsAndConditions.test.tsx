/*
 * Checks that useCheckTermsAndConditions drops documents which the server no longer lists. The
 * first half mounts the hook over an outdated cached answer, the second lets a shown document
 * vanish after the app regains focus. Both share the app's query client, so their order and the
 * clearing between them matter.
 */
import { focusManager, onlineManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { UNSAFE_QUERY_CLIENT_REF } from '@/app/cache/queryClient';
import { GDPR_KEYS } from './queryKeys';
import { useCheckTermsAndConditions } from './useCheckTermsAndConditions';

/**
 * Jest lifts the mock factories above the imports and lets them refer to outer variables only if
 * their names start with "mock".
 */
const mockAsk = jest.fn();
jest.mock('@/app/cache/useRequest', () => ({ useRequest: () => mockAsk }));
jest.mock('./useAreTermsAvailable', () => ({ useAreTermsAvailable: () => true }));

const answer = (...tcCodes: string[]) => ({
  checkTermsAndConditions: { nodes: tcCodes.map((tcCode) => ({ tcCode, versionNumber: '1' })) },
});
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={UNSAFE_QUERY_CLIENT_REF}>{children}</QueryClientProvider>
);

test('what was agreed to in another tab isn’t asked again', async () => {
  onlineManager.setOnline(true);
  // Keeps the count from each render, since a brief flash would be missing from the final result:
  // counts of 0, 1, 0 have a maximum of 1 and fail the test.
  const asked: number[] = [];
  const open = () =>
    renderHook(
      () => {
        const { termsAndConditionsToUpdate: terms } = useCheckTermsAndConditions();
        asked.push(terms.length);
        return terms;
      },
      { wrapper },
    );
  // The device still remembers them as due.
  UNSAFE_QUERY_CLIENT_REF.setQueryData(GDPR_KEYS.checkTermsAndConditions, answer('YELTO'));
  mockAsk.mockResolvedValue(answer());
  const { unmount } = open();
  await waitFor(() => expect(mockAsk).toHaveBeenCalledTimes(1));
  // The request counts as called before its answer has been drawn; this lets the answer arrive
  // first.
  await act(async () => {});
  expect(Math.max(...asked)).toBe(0);
  unmount();

  // The empty answer would count as fresh for TIME_ONE_DAY, and the second mount would not ask
  // again.
  UNSAFE_QUERY_CLIENT_REF.clear();
  mockAsk.mockResolvedValue(answer('YELTO'));
  const { result } = open();
  await waitFor(() => expect(result.current).toHaveLength(1));
  mockAsk.mockResolvedValue(answer());
  act(() => {
    focusManager.setFocused(false);
    focusManager.setFocused(true);
  });
  await waitFor(() => expect(result.current).toHaveLength(0));
});
