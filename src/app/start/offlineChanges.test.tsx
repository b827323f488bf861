import { request } from 'node:http';
import type { AddressInfo } from 'node:net';
import { SEED_CUSTOMERS } from '../../../backend/world/customers.ts';
import { closeDatabase, openDatabase } from '../../../backend/database.ts';
import { resolvers } from '../../../backend/graphql/resolvers.ts';
import { graphqlRoutes } from '../../../backend/graphql/routes.ts';
import { loadSchema } from '../../../backend/graphql/schema.ts';
import { createHttpServer } from '../../../backend/http/router.ts';
import { listsOf } from '../../../backend/world/lists.ts';

jest.mock('@/platform/secureStore', () => ({ readSecret: () => 'k'.repeat(32) }));
jest.mock('@/platform/antiBot', () => ({ getToken: async () => 'not a bot' }));

const { sub } = SEED_CUSTOMERS[0]!;
/** A token that the app can read. The server here trusts everybody. */
const accessToken = `e30.${btoa(JSON.stringify({ sub, ecoid: 'ECO-1' }))}.e30`;
/** Each start loads the whole app anew, and the first one of a new checkout compiles it. */
jest.setTimeout(120_000);

let sent: string[] = [];
beforeEach(() => {
  localStorage.clear();
  sent = [];
});
const server = createHttpServer(
  graphqlRoutes({ schema: loadSchema(), resolvers, verifyAccessToken: async () => ({ sub }) }),
);

beforeAll(async () => {
  openDatabase();
  await new Promise<void>((done) => server.listen(0, '127.0.0.1', done));
  const { port } = server.address() as AddressInfo;
  Reflect.set(globalThis, '__YELTO_BUILD__', { localBackend: `http://127.0.0.1:${port}` });
  globalThis.fetch = ask as typeof fetch;
});
afterAll(() => {
  server.close();
  closeDatabase();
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
  const { onlineManager, useMutation } = await import('@tanstack/react-query');
  const { EncryptedStorage } = await import('@/app/storage/encryptedStorage');
  const { useEncryptedStore } = await import('@/identity/session/useEncryptedStore');
  const { UNSAFE_QUERY_CLIENT_REF: cache } = await import('@/app/cache/queryClient');
  const { useSetInboxMessageAsRead } =
    await import('@/features/privacy/data/useSetInboxMessageAsRead');
  const { AppProviders } = await import('./AppProviders');
  const { result, unmount } = renderHook(
    () => ({
      list: useMutation({ mutationKey: ['createShoppingList'] }),
      item: useMutation({ mutationKey: ['createShoppingListItem'] }),
      inbox: useSetInboxMessageAsRead(),
    }),
    { wrapper: AppProviders },
  );
  onlineManager.setOnline(isOnline);
  await waitUntil(() => result.current);
  // Kept as well, so that the next run is signed in from its beginning.
  useEncryptedStore.setState({ accessToken });
  const getKept = () => EncryptedStorage.getString('REACT_QUERY_OFFLINE_CACHE') ?? '';
  return {
    mutations: result.current,
    cache,
    getKept,
    goOnline: () => onlineManager.setOnline(true),
    end: unmount,
  };
}

async function waitUntil(isTrue: () => unknown) {
  while (!isTrue()) await new Promise((resolve) => setTimeout(resolve, 20));
}

test('what was added offline to a list made offline is at the server after a restart', async () => {
  const createdAt = new Date().toISOString();
  const listId = 'made-offline';
  const first = await start({ isOnline: false });
  first.mutations.list.mutate({ id: listId, name: 'Barbecue', createdAt } as never);
  first.mutations.item.mutate({
    variables: { listId, id: 'added-offline', description: 'Charcoal', createdAt },
  } as never);
  await waitUntil(() => first.getKept().includes('Charcoal'));
  first.end();
  expect(sent).toEqual([]);

  const second = await start({ isOnline: true });
  await waitUntil(() => listsOf(sub).find(({ id }) => id === listId)?.items.length);
  second.end();
  expect(sent).toEqual(['createShoppingList', 'createShoppingListItem']);
  expect(listsOf(sub).find(({ id }) => id === listId)).toMatchObject({
    name: 'Barbecue',
    items: [{ description: 'Charcoal' }],
  });
});

test('a message read offline counts once, and is unread again should the server refuse it', async () => {
  const key = ['getUnreadInboxMessagesCount', 'languageAwareQueryKey'];
  const first = await start({ isOnline: false });
  first.cache.setQueryData(key, { getAllInboxMessages: { unreadCount: 3 } });
  first.mutations.inbox.setInboxMessageAsRead('withdrawn');
  await waitUntil(() => first.getKept().includes('withdrawn'));
  expect(first.cache.getQueryData(key)).toEqual({ getAllInboxMessages: { unreadCount: 2 } });
  first.end();

  const second = await start({ isOnline: false });
  await waitUntil(() => second.cache.getQueryData(key));
  expect(second.cache.getQueryData(key)).toEqual({ getAllInboxMessages: { unreadCount: 2 } });
  second.goOnline();
  await waitUntil(() => second.cache.getQueryState(key)?.isInvalidated);
  expect(sent).toEqual(['setInboxMessageAsRead']);
  expect(second.cache.getQueryData(key)).toEqual({ getAllInboxMessages: { unreadCount: 3 } });
  second.end();
});
