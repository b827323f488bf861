/*
 * Tests what the cache shows when sending a change fails on the network and the server is then
 * asked what it has. Each case runs the real change with a sender that only answers the query. The
 * new store must show at once, and in the end the one that the server reports.
 */
import { onlineManager } from '@tanstack/react-query';
import { openChangesOf, sendChangesWith } from '@/app/cache/changes/wiring';
import { UNSAFE_QUERY_CLIENT_REF as client } from '@/app/cache/queryClient';
import { customerPreferencesDocument } from '../operations';
import { PREFERENCES_KEYS } from './preferencesKeys';
import { setCustomerPreference } from './setCustomerPreference';

const withStore = (value: string) => ({ customerPreferences: [{ code: 'STORE', value }] });

test.each([
  ['new', 'new'],
  ['old', 'old'],
])('the answer is lost, the server has the %s store: that one is shown', async (known, shown) => {
  jest.useFakeTimers();
  const queryKey = PREFERENCES_KEYS.customerPreferences;
  onlineManager.setOnline(true);
  openChangesOf(known);
  sendChangesWith(async (document) => {
    // Only the query gets through. Whatever else is sent, the update included, fails like a lost
    // connection.
    if ((document as unknown) !== customerPreferencesDocument)
      throw new TypeError('Network request failed');
    return withStore(known) as never;
  });
  client.setQueryData(queryKey, withStore('old'));
  const { answer } = setCustomerPreference({ queryKey, code: 'STORE', value: 'new' });
  // The answer may reject, and without a handler that would count as an unhandled rejection.
  answer.catch(() => undefined);
  expect(client.getQueryData(queryKey)).toEqual(withStore('new'));
  // The async variant also lets promises settle between the timers, which the chain of sending and
  // asking depends on.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(client.getQueryData(queryKey)).toEqual(withStore(shown));
  jest.useRealTimers();
});
