/*
 * Runs the notification hooks for a customer with an account and follows what they send and
 * whether `push` ends up on. `start` sets the permission, the feature flag and the session,
 * renders both hooks together and lets the first effects settle. `sent` gathers the names of the
 * mutations in order, and `answer` can hold the replies back. `push` is shared by the tests, so
 * each of them leaves it off.
 */
import { act, renderHook } from '@testing-library/react';
import { RemoteConfig } from '@/app/configuration/RemoteConfig';
import { GraphQLClientContext } from '@/app/server/useGraphQLClient';
import { useEncryptedStore } from '@/identity/session/useEncryptedStore';
import { notificationPermission } from '@/platform/permissions';
import { push } from '@/platform/push';
import { useDetachPushDevice } from './useDetachPushDevice';
import { useInitializeNotifications } from './useInitializeNotifications';

jest.mock('@/platform/serverEvents', () => ({ followServerEvents: () => () => undefined }));
jest.mock('@/features/profile', () => ({ useIsUserProfileComplete: () => true }));

const sent: string[] = [];
/**
 * Undefined lets requests through at once; a pending promise keeps them waiting.
 */
let answer: Promise<void> | undefined;
const client = {
  graphQLClient: {
    request: async ({ document }: { document: string }) => {
      // Noted before the wait, so a request that is held back counts as sent. The name is the word
      // after `mutation`; any other operation would fail here.
      sent.push(/mutation (\w+)/.exec(document)![1]!);
      await answer;
    },
  },
  withDefaultHeaders: () => ({}),
};

/** The app with somebody in it who has an account. */
async function start({ isAllowed = true, isOn = true }) {
  sent.length = 0;
  globalThis.fetch = jest.fn(async () => ({ ok: true })) as never;
  jest.spyOn(notificationPermission, 'check').mockResolvedValue(isAllowed ? 'granted' : 'blocked');
  await RemoteConfig.setDefaults({ notificare: isOn });
  useEncryptedStore.setState({ accessToken: 'a', refreshToken: 'r', unregistered: false });
  const view = renderHook(
    ({ appLanguage }) => {
      useInitializeNotifications({ appLanguage });
      return useDetachPushDevice();
    },
    {
      initialProps: { appLanguage: 'nl' },
      wrapper: ({ children }) => (
        <GraphQLClientContext value={client as never}>{children}</GraphQLClientContext>
      ),
    },
  );
  // Gives the permission check and the requests that follow from it time to finish.
  await act(async () => undefined);
  return view;
}

/**
 * One linking sends both, in this order.
 */
const LINK = ['notificareLinkDevice', 'setNotificareDeviceId'];

test('a device is linked anew for another language, and taken away from whoever signs out', async () => {
  const { result, rerender, unmount } = await start({});
  expect(sent).toEqual(LINK);
  // Nothing but the language changes, so the second linking is due to that alone.
  rerender({ appLanguage: 'fr' });
  await act(async () => undefined);
  expect(sent).toEqual([...LINK, ...LINK]);
  // The language goes out with a country: `fr` becomes `fr-BE`.
  expect(jest.mocked(fetch).mock.lastCall?.[1]?.body).toContain('fr-BE');

  await act(() => result.current());
  expect(sent.at(-1)).toBe('notificareRemoveDevice');
  expect(push.isRemoteNotificationsEnabled()).toBe(false);
  unmount();
});

test('a slow farewell to one customer doesn’t cost the next one their messages', async () => {
  const { result, unmount } = await start({});
  const slowly = Promise.withResolvers<void>();
  answer = slowly.promise;
  const isDetached = result.current();
  await act(async () => undefined);
  // The next customer arrives while the removal still waits. If switching off came after the
  // removal, it would undo this line and the expectation below would fail.
  push.enableRemoteNotifications();
  slowly.resolve();
  await isDetached;
  expect(push.isRemoteNotificationsEnabled()).toBe(true);
  unmount();
  await push.disableRemoteNotifications();
});

// Without permission the device is removed at the back end as well; with the flag off nothing is
// sent, not even that.
test.each([
  ['forbids notifications', { isAllowed: false }, ['notificareRemoveDevice']],
  ['gets none, since they are switched off', { isOn: false }, []],
])('a customer who %s', async (_name, settings, expected) => {
  const { unmount } = await start(settings);
  expect(push.isRemoteNotificationsEnabled()).toBe(false);
  expect(sent).toEqual(expected);
  unmount();
});
