/*
 * Checks that something shared is requested again, though its answer is still young, when the
 * screen returns to the front or the network comes back, and that something unshared is not when
 * the screen returns. `showScreen` runs the hook beside a query with the same key and gives the
 * tests the means to play both events.
 */
import { NavigationContext } from '@react-navigation/native';
import { onlineManager, QueryClient, QueryClientProvider, useQuery } from '@tanstack/react-query';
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
  // Within this minute the query library sees no reason of its own to ask again on reconnecting,
  // so a second request has to come from the hook.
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
        // The blur has to come first: `useFocusEffect` ignores a focus while it takes the screen
        // to be focused already.
        listeners.get('blur')?.();
        listeners.get('focus')?.();
      }),
    reconnect: () =>
      act(async () => {
        // `onlineManager` tells its subscribers about changes only, so it has to go offline before
        // it can come back.
        onlineManager.setOnline(false);
        onlineManager.setOnline(true);
      }),
  };
}

test.each([
  { isShared: true, way: 'comeBack', shown: 'milk is ticked off', requests: 2 },
  { isShared: true, way: 'reconnect', shown: 'milk is ticked off', requests: 2 },
  { isShared: false, way: 'comeBack', shown: 'milk', requests: 1 },
] as const)('$way at once: shared $isShared', async ({ isShared, way, shown, requests }) => {
  const answer = jest
    .fn<Promise<string>, []>()
    .mockResolvedValueOnce('milk')
    .mockResolvedValue('milk is ticked off');
  const { result, ...ways } = showScreen(isShared, answer);
  await waitFor(() => expect(result.current).toBe('milk'));
  await ways[way]();
  await waitFor(() => expect(result.current).toBe(shown));
  // The request on opening counts as the first. For the unshared case the text is 'milk' before
  // and after, so only this count shows that nothing more was asked.
  expect(answer).toHaveBeenCalledTimes(requests);
});
