import { request } from 'node:http';
import { SEED_CUSTOMERS } from '../../../backend/world/customers.ts';
import { resolvers } from '../../../backend/graphql/resolvers.ts';
import { graphqlRoutes } from '../../../backend/graphql/routes.ts';
import { loadSchema } from '../../../backend/graphql/schema.ts';
import { createHttpServer } from '../../../backend/http/router.ts';
import { runForTests } from '../../../backend/http/testServer.ts';
import { listsOf } from '../../../backend/world/lists.ts';

jest.mock('@/platform/secureStore', () => ({ readSecret: () => 'k'.repeat(32) }));
jest.mock('@/platform/antiBot', () => ({ getToken: async () => 'not a bot' }));

const { sub } = SEED_CUSTOMERS[0]!;
/** A token that the app can read. The server here trusts everybody. */
const accessToken = `e30.${btoa(JSON.stringify({ sub, ecoid: 'ECO-1' }))}.e30`;

let sent: string[] = [];
beforeEach(() => {
  localStorage.clear();
  sent = [];
});
const running = runForTests(
  createHttpServer(
    graphqlRoutes({ schema: loadSchema(), resolvers, verifyAccessToken: async () => ({ sub }) }),
  ),
);

beforeAll(() => {
  Reflect.set(globalThis, '__YELTO_BUILD__', { localBackend: running.origin });
  globalThis.fetch = ask as typeof fetch;
});

/** The test's browser has no connection of its own. */
const ask = (url: string, { method, headers, body }: RequestInit) =>
  new Promise((resolve, reject) => {
    sent.push(JSON.parse(String(body)).operationName);
    request(url, { method, headers: headers as Record<string, string> }, async (answer) => {
      const text = (await answer.toArray()).join('');
      const status = answer.statusCode!;
      resolve({ ok: status < 300, status, text: async () => text });
    })
      .on('error', reject)
      .end(body);
  });

/** The app as far as the cache, with what the device has kept since the run before. */
async function start({ isOnline }: { isOnline: boolean }) {
  jest.resetModules();
  const { renderHook } = await import('@testing-library/react/pure');
  const { onlineManager, useIsRestoring } = await import('@tanstack/react-query');
  const { useEncryptedStore } = await import('@/identity/session/useEncryptedStore');
  const { UNSAFE_QUERY_CLIENT_REF: cache } = await import('@/app/cache/queryClient');
  // Kept as well, so that the next run is signed in from its beginning.
  useEncryptedStore.setState({ accessToken, platformID: sub });
  onlineManager.setOnline(isOnline);
  const { AppProviders } = await import('./AppProviders');
  const { result, unmount } = renderHook(useIsRestoring, { wrapper: AppProviders });
  await waitUntil(() => result.current === false);
  return {
    cache,
    goOnline: () => onlineManager.setOnline(true),
    async end() {
      // Going to the background writes the cache.
      const visibility = jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
      document.dispatchEvent(new Event('visibilitychange'));
      visibility.mockRestore();
      unmount();
    },
  };
}

async function waitUntil(isTrue: () => unknown) {
  while (!isTrue()) await new Promise((resolve) => setTimeout(resolve, 20));
}

test('what was added offline to a list made offline is at the server after a restart, once', async () => {
  const at = new Date().toISOString();
  const first = await start({ isOnline: false });
  const { createList } = await import('@/features/lists/changes/listChanges');
  const { createItem } = await import('@/features/lists/changes/itemChanges');
  const listId = 'made-offline';
  createList({ listId, name: 'Barbecue', at });
  const item = { id: 'added-offline', description: 'Charcoal', createdAt: at, completedAt: null };
  createItem({ listId, at, item, isListFull: false, isListShared: false } as never);
  await first.end();
  expect(sent).toEqual([]);

  const second = await start({ isOnline: true });
  await waitUntil(() => listsOf(sub).find(({ id }) => id === listId)?.items.length);
  await second.end();
  expect(sent).toEqual(['createShoppingList', 'createShoppingListItem']);
  expect(listsOf(sub).find(({ id }) => id === listId)).toMatchObject({
    name: 'Barbecue',
    items: [{ description: 'Charcoal' }],
  });
});

test('a message read offline counts once, and is unread again should the server refuse it', async () => {
  const key = ['getUnreadInboxMessagesCount', 'languageAwareQueryKey'];
  const first = await start({ isOnline: false });
  const { useSetInboxMessageAsRead } =
    await import('@/features/privacy/data/useSetInboxMessageAsRead');
  first.cache.setQueryData(key, { getAllInboxMessages: { unreadCount: 3 } });
  useSetInboxMessageAsRead().setInboxMessageAsRead('withdrawn');
  expect(first.cache.getQueryData(key)).toEqual({ getAllInboxMessages: { unreadCount: 2 } });
  await first.end();

  const second = await start({ isOnline: false });
  expect(second.cache.getQueryData(key)).toEqual({ getAllInboxMessages: { unreadCount: 2 } });
  second.goOnline();
  await waitUntil(() => second.cache.getQueryState(key)?.isInvalidated);
  expect(sent).toEqual(['setInboxMessageAsRead']);
  expect(second.cache.getQueryData(key)).toEqual({ getAllInboxMessages: { unreadCount: 3 } });
  await second.end();
});
