/*
 * Tests two ways of changing preferences against the app's own query client, with a mocked sender
 * that records every change. The first test writes one preference into two cached sets, changes it
 * in one of them, and compares the cache before the answer with the analytics events after it. The
 * second renders a hook whose query is held open, so that the request to switch everything on
 * comes before the data. The client, the sender and the analytics spy are shared by both tests and
 * reset before each one.
 */
import { onlineManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import { CommunicationPreferenceType as Type, PreferenceSets } from '@/api/schema/enums';
import { openChangesOf, sendChangesWith } from '@/app/cache/changes/wiring';
import { UNSAFE_QUERY_CLIENT_REF as client } from '@/app/cache/queryClient';
import type { SendOperation } from '@/app/cache/useRequest';
import { GraphQLClientContext } from '@/app/server/useGraphQLClient';
import { Analytics } from '@/identity/analytics/analytics';
import { setPreference } from './preferenceChanges';
import { PREFERENCES_KEYS } from './preferencesKeys';
import { useUpdateAllCommunicationPreference } from './useUpdateAllCommunicationPreference';

jest.mock('@/platform/secureStore', () => ({ readSecret: () => 'k'.repeat(32) }));

/**
 * Takes the place of the server for changes. Its calls get the operation first and the variables
 * second.
 */
const sent = jest.fn();
const tracked = jest.spyOn(Analytics, 'trackEvent').mockReturnValue(undefined);

beforeEach(() => {
  client.clear();
  tracked.mockClear();
  sent.mockReset().mockResolvedValue({});
  onlineManager.setOnline(true);
  // A new random name for each test, so that the two don't work under the same one.
  openChangesOf(String(Math.random()));
  sendChangesWith(sent as SendOperation);
});

test('paper is refused at once in its own set, and told twice once the server agrees', async () => {
  const keys = [PreferenceSets.DigitalReceipts, PreferenceSets.All].map((preferenceSetCode) =>
    PREFERENCES_KEYS.getPreferences({ preferenceSetCode }),
  );
  const preference = { id: 'PREF_PAPERRECEIPT', title: 'Paper', description: '', consents: [] };
  const category = { categoryCode: 'c', categoryLabel: '', categoryDescription: '' };
  // Both sets start with paper ticked. The cache is filled by hand, so no query has to run.
  for (const key of keys) {
    const preferences = [{ ...category, preferences: [{ ...preference, checked: true }] }];
    client.setQueryData(key, { preferences });
  }
  const change = { id: preference.id, title: preference.title, value: false };
  const { answer } = setPreference({
    preferenceSetCode: PreferenceSets.DigitalReceipts,
    ...change,
  });
  const isPaperWanted = (key: (typeof keys)[number]) =>
    client.getQueryData(key)?.preferences?.[0]?.preferences?.[0]?.checked;
  // Checked before the answer is awaited: the receipts set already shows false, while the set with
  // all preferences still shows true.
  expect(keys.map(isPaperWanted)).toEqual([false, true]);
  expect(tracked).not.toHaveBeenCalled();

  await answer;
  // Each event is reduced to its settings. One change to false gives two events, 'off' as a
  // notification and 'on' as a preference.
  const events = tracked.mock.calls.map(([event]) => event.settings);
  expect(events).toEqual([
    [{ id: 'PREF_PAPERRECEIPT', name: 'Paper', type: 'notifications', value: 'off' }],
    [expect.objectContaining({ type: 'preferences', value: 'on' })],
  ]);
});

test('all messages are switched on as soon as it is known which are off', async () => {
  // Set when the request starts, since a promise runs its executor at once. Calling it earlier
  // would fail.
  let answer!: (data: object) => void;
  const graphQLClient = { request: () => new Promise((resolve) => (answer = resolve)) };
  const { result, unmount } = renderHook(useUpdateAllCommunicationPreference, {
    wrapper: ({ children }) => (
      <QueryClientProvider client={client}>
        <GraphQLClientContext value={{ graphQLClient, withDefaultHeaders: () => ({}) } as never}>
          {children}
        </GraphQLClientContext>
      </QueryClientProvider>
    ),
  });
  const isDone = result.current.updatePreferences(true);
  // The screen that asked for it closes at once.
  unmount();
  // Only AppInfo is on already, so switching all on must send the other two, in the order of this
  // list.
  const types = [Type.Vouchers, Type.AppInfo, Type.ShopInfo];
  const communicationPreferences = types.map((type) => ({
    type,
    label: type,
    isChecked: type === Type.AppInfo,
  }));
  await act(async () => answer({ communicationPreferences }));
  await act(() => isDone);
  await waitFor(() =>
    expect(sent.mock.calls.map(([, { type, value }]) => [type, value])).toEqual([
      [Type.Vouchers, true],
      [Type.ShopInfo, true],
    ]),
  );
});
