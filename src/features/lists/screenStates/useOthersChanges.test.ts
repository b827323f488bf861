import { NavigationContext } from '@react-navigation/native';
import { QueryClient, QueryClientProvider, useQuery } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import { createElement, type ReactNode } from 'react';
import { useOthersChanges } from './useOthersChanges';

/** A screen that shows what `answer` gives, and its way back to the front. */
function showScreen(isShared: boolean, answer: () => Promise<string>) {
  const listeners = new Map<string, () => void>();
  const navigation = {
    isFocused: () => true,
    addListener(event: string, listener: () => void) {
      listeners.set(event, listener);
      return () => undefined;
    },
  } as never;
  const client = new QueryClient({ defaultOptions: { queries: { staleTime: 60_000 } } });
  const wrapper = ({ children }: { children: ReactNode }) =>
    createElement(
      NavigationContext,
      { value: navigation },
      createElement(QueryClientProvider, { client }, children),
    );
  const queryKey = ['list'];
  const { result } = renderHook(
    () => {
      useOthersChanges({ queryKey, isShared: () => isShared });
      return useQuery({ queryKey, queryFn: answer }).data;
    },
    { wrapper },
  );
  return {
    result,
    comeBack: () =>
      act(async () => {
        listeners.get('blur')?.();
        listeners.get('focus')?.();
      }),
  };
}

test.each([
  { isShared: true, shown: 'milk is ticked off', requests: 2 },
  { isShared: false, shown: 'milk', requests: 1 },
])('who comes back at once: shared $isShared', async ({ isShared, shown, requests }) => {
  const answer = jest
    .fn<Promise<string>, []>()
    .mockResolvedValueOnce('milk')
    .mockResolvedValue('milk is ticked off');
  const { result, comeBack } = showScreen(isShared, answer);
  await waitFor(() => expect(result.current).toBe('milk'));
  await comeBack();
  await waitFor(() => expect(result.current).toBe(shown));
  expect(answer).toHaveBeenCalledTimes(requests);
});
