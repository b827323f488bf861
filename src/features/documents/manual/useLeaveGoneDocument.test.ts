/*
 * Runs useLeaveGoneDocument with a fake navigation object and a bare QueryClient, so neither a
 * navigator nor a server is needed. Each row of the table gives a status and the hook's options,
 * then how often goBack is expected and whether the list should be marked as out of date.
 */
import { NavigationContext } from '@react-navigation/native';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react';
import { createElement, type ReactNode } from 'react';
import { ClientError } from '@/app/server/clientError';
import { MANUAL_RECEIPTS_KEYS } from './manualDocumentKeys';
import { useLeaveGoneDocument } from './useLeaveGoneDocument';

const LIST = MANUAL_RECEIPTS_KEYS.manualReceipts;

test.each([
  [
    'a document that another phone has deleted closes, and its list is asked for again',
    404,
    {},
    1,
    true,
  ],
  ['what was typed into its form stays, but the list knows', 404, { isBeingEdited: true }, 0, true],
  ['another failure closes nothing', 500, {}, 0, false],
])('%s', (_, status, options, times, isListOld) => {
  const goBack = jest.fn();
  // The screen counts as the one in front, and addListener returns a function because effects call
  // it to unsubscribe.
  const navigation = { goBack, isFocused: () => true, addListener: () => () => undefined };
  const client = new QueryClient();
  // The list has to be in the cache beforehand, or there would be no query state to mark.
  client.setQueryData(LIST, { pages: [], pageParams: [] });
  const { rerender } = renderHook(
    (error: Error | null) => useLeaveGoneDocument(error, LIST, options),
    {
      initialProps: null as Error | null,
      wrapper: ({ children }: { children: ReactNode }) =>
        createElement(
          NavigationContext,
          { value: navigation as never },
          createElement(QueryClientProvider, { client }, children),
        ),
    },
  );
  const failure = new ClientError({ status }, { query: '' });
  // The same error is drawn three times, yet a gone document must close its screen once, not three
  // times.
  for (let drawing = 0; drawing < 3; drawing++) rerender(failure);
  expect(goBack).toHaveBeenCalledTimes(times);
  expect(client.getQueryState(LIST)?.isInvalidated).toBe(isListOld);
});
