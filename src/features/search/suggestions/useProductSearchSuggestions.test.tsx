/*
 * Runs the suggestions hook on fake timers, with a request that hangs until the test answers it by
 * hand. Each request leaves its resolver under its term, so the keys show what was asked and the
 * test decides the order of the answers.
 */
import { onlineManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { useProductSearchSuggestions } from './useProductSearchSuggestions';

type Answers = Record<string, (suggestions: string[]) => void>;
/**
 * The prefix mock lets the factory below use it: Jest lifts jest.mock to the top and refuses other
 * outside variables there.
 */
const mockAnswers: Answers = {};
jest.mock('@/app/cache/useRequest', () => ({
  useRequest:
    () =>
    ({ searchTerm }: { searchTerm: string }) =>
      new Promise((resolve) => {
        mockAnswers[searchTerm] = (productSearchSuggestions) =>
          resolve({ productSearchSuggestions });
      }),
}));

const client = new QueryClient();
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
);
/**
 * The asynchronous advance also lets promises run, so wait(0) is enough for an answer to reach the
 * hook.
 */
const wait = (duration: number) => act(() => jest.advanceTimersByTimeAsync(duration));

beforeEach(() => {
  jest.useFakeTimers();
  onlineManager.setOnline(true);
});
afterEach(() => jest.useRealTimers());

test('only a pause asks the server, and a late answer replaces no newer one', async () => {
  const { result, rerender } = renderHook(useProductSearchSuggestions, {
    wrapper,
    initialProps: { searchTerm: 'm' },
  });
  // Each new term comes 600 ms after the last, too soon to be asked for; 700 ms without typing is
  // enough.
  for (const searchTerm of ['me', 'mel']) {
    await wait(600);
    rerender({ searchTerm });
  }
  expect(mockAnswers).toEqual({});
  await wait(700);
  expect(Object.keys(mockAnswers)).toEqual(['mel']);
  expect(result.current).toMatchObject({ suggestions: [], isSearching: true });

  rerender({ searchTerm: 'melo' });
  await wait(700);
  mockAnswers.melo!(['melon']);
  await wait(0);
  mockAnswers.mel!(['melk']);
  await wait(0);
  expect(result.current).toMatchObject({ suggestions: ['melon'], isSearching: false });

  // What was found stays until there is something new.
  rerender({ searchTerm: 'melon ' });
  await wait(700);
  expect(result.current).toMatchObject({ suggestions: ['melon'], isSearching: true });
});
