import type { OperationDocument } from '../useRequest';
import type { Server } from './definition';

jest.mock('@/platform/secureStore', () => ({ readSecret: () => 'k'.repeat(32) }));

type Item = { id: string; name: string };
type List = { items: string[] };

/** What the server holds, and how it answers. */
let server: { items: string[]; refuses: object | undefined };

/** Starts the app anew with what the device holds. */
async function start(customer = 'emma') {
  jest.resetModules();
  const { onlineManager } = await import('@tanstack/react-query');
  const persist = await import('@tanstack/react-query-persist-client');
  const { UNSAFE_QUERY_CLIENT_REF: client } = await import('../queryClient');
  const { persistOptions } = await import('../persistence');
  const { createQueryKey } = await import('../queryKeys');
  const { defineChange } = await import('./defineChange');
  const { provideChangeKinds } = await import('./kinds');
  const { openChangesOf, sendChangesWith, untilSent } = await import('./wiring');
  const { ClientError } = await import('@/app/server/clientError');
  const { useStore } = await import('@/app/store/useStore');
  const { showLanguage } = await import('@/i18n/engine');
  await showLanguage('en');

  const LIST = createQueryKey<List>({ name: 'list' });
  const COUNT = createQueryKey<{ total: number }>({ name: 'count' });
  const document = 'mutation' as unknown as OperationDocument<unknown, Item>;
  const define = (name: string, more = {}) =>
    defineChange<Item, unknown>({
      name,
      send: (item, { request }) => request(document, item),
      touches: ({ id }) => [id],
      describe: (item) => item.name,
      isCreation: true,
      ...more,
    })
      .showIn(LIST, (data, { id }) =>
        data.items.includes(id) ? data : { items: [...data.items, id] },
      )
      .showIn(COUNT, ({ total }) => ({ total: total + 1 }));
  let add: ReturnType<typeof define> | undefined;
  provideChangeKinds(async () => (add ??= define('add')));

  onlineManager.setOnline(false);
  openChangesOf(customer);
  sendChangesWith(async (_document, variables) => {
    if (server.refuses) throw new ClientError(server.refuses as never, { query: '' });
    // Whoever sends for ever waits for ever.
    if (server.items.length > 20) await new Promise(() => {});
    server.items.push((variables as Item).id);
    return {} as never;
  });
  await persist.persistQueryClientRestore({ queryClient: client, ...persistOptions });
  return {
    client,
    openChangesOf,
    untilSent,
    createQueryKey,
    define,
    add: (name: string) => (add ??= define('add'))({ id: name.toLowerCase(), name }),
    shown: () => client.getQueryData(LIST)?.items,
    count: (total: number) => client.setQueryData(COUNT, { total }),
    counted: () => client.getQueryData(COUNT)?.total,
    read: () =>
      client.fetchQuery({ queryKey: LIST, queryFn: () => ({ items: [...server.items] }) }),
    message: () => useStore.getState().currentError?.message,
    see: () => useStore.getState().currentError?.onSeen?.(),
    goOnline: () => onlineManager.setOnline(true),
    goOffline: () => onlineManager.setOnline(false),
    async save() {
      await persist.persistQueryClientSave({ queryClient: client, ...persistOptions });
      await wait(11_000);
    },
  };
}

const isCached = () => Object.keys(localStorage).some((key) => key.includes('OFFLINE_CACHE'));

const wait = (time: number) => jest.advanceTimersByTimeAsync(time);

const REFUSAL = { status: 422, errors: [{ message: 'no' }] };

beforeEach(() => {
  localStorage.clear();
  jest.useFakeTimers();
  server = { items: ['a'], refuses: undefined };
});
afterEach(() => jest.useRealTimers());

test('what was changed offline shows after a restart, and is at the server once', async () => {
  const first = await start();
  first.goOnline();
  await first.read();
  first.goOffline();
  first.add('B');
  await first.save();
  expect(JSON.stringify({ ...localStorage })).not.toContain('"b"');

  const second = await start();
  expect(second.shown()).toEqual(['a', 'b']);
  second.goOnline();
  await wait(10_000);
  expect(server.items).toEqual(['a', 'b']);
  expect(second.shown()).toEqual(['a', 'b']);
  await wait(30_000);
  expect(Object.keys(localStorage).filter((key) => key.includes('changes/'))).toEqual([]);
});

test('refused after a restart, it is gone and named', async () => {
  const first = await start();
  first.goOnline();
  await first.read();
  server.refuses = { status: 503 };
  first.add('Bread');
  await first.save();

  const second = await start();
  expect(second.shown()).toEqual(['a', 'bread']);
  server.refuses = REFUSAL;
  second.goOnline();
  await wait(1_000);
  expect(second.shown()).toEqual(['a']);
  expect(second.message()).toBe('Not saved: Bread');
});

test('a refusal is told until the customer has seen it, with all that went with it', async () => {
  const first = await start();
  first.add('Bread');
  // Touches the same id, and so goes with it.
  first.add('BREAD');
  server.refuses = REFUSAL;
  first.goOnline();
  await wait(1_000);
  expect(first.message()).toBe('Not saved: Bread, BREAD');

  const second = await start();
  await wait(1_000);
  expect(second.message()).toBe('Not saved: Bread, BREAD');
  second.see();

  const third = await start();
  await wait(1_000);
  expect(third.message()).toBeUndefined();
  await wait(30_000);
  expect(Object.keys(localStorage).filter((key) => key.includes('changes/'))).toEqual([]);
});

test('what a long time offline has piled up is refused in one message, which says what was not done', async () => {
  const app = await start();
  const remove = app.define('remove', { isRemoval: true, isCreation: false });
  const names = ['Bread', 'Milk', 'Salt', 'Oil', 'Eggs'];
  for (const name of names) app.add(name);
  remove({ id: 'x', name: 'Soap' });
  server.refuses = REFUSAL;
  app.goOnline();
  await wait(1_000);
  expect(app.message()).toBe(`Not saved: ${names.join(', ')}\nNot removed: Soap`);
});

test('an app that is killed right after the answer still shows the change', async () => {
  const first = await start();
  first.goOnline();
  await first.read();
  await first.save();
  first.add('B');
  await wait(100);
  expect(server.items).toEqual(['a', 'b']);
  expect((await start()).shown()).toEqual(['a', 'b']);
});

test('what the device has written down counts once after a restart', async () => {
  const first = await start();
  first.goOnline();
  first.count(1);
  first.add('B');
  await wait(100);
  await first.save();
  expect(first.counted()).toBe(2);
  expect((await start()).counted()).toBe(2);
});

test('each customer has changes of their own, which wait while somebody else is signed in', async () => {
  const app = await start('emma');
  app.add('Bread');
  app.openChangesOf('noah');
  app.goOnline();
  await wait(10_000);
  expect(server.items).toEqual(['a']);
  app.openChangesOf('emma');
  await wait(1_000);
  expect(server.items).toEqual(['a', 'bread']);
});

test.each([
  ['can wait goes out again for who has made it', {}, ['a', 'first', 'first', 'bread']],
  ['has to happen now ends', { needsConnection: true }, ['a', 'first']],
])('what %s, never for who signs in between two of its requests', async (_, more, expected) => {
  const app = await start('emma');
  const ask = 'mutation' as unknown as OperationDocument<unknown, object>;
  const change = app.define('in two steps', {
    ...more,
    send: async (item: Item, { request }: Server) => {
      await request(ask, { id: 'first' });
      if (server.items.length === 2) app.openChangesOf('noah');
      await request(ask, item);
    },
  });
  app.goOnline();
  const end = change({ id: 'bread', name: 'Bread' }).answer.catch((error: unknown) => error);
  await wait(10_000);
  expect(server.items).toEqual(['a', 'first']);
  // The next customer isn't held up by it, and hears nothing of it.
  expect(await end).toMatchObject({ name: 'InDoubtError', customer: 'emma' });
  expect(app.message()).toBeUndefined();
  app.openChangesOf('emma');
  await wait(1_000);
  expect(server.items).toEqual(expected);
});

test('what one customer has made shows to nobody who signs in after', async () => {
  const app = await start('emma');
  const OWN = app.createQueryKey<List>({ name: 'own' });
  const create = app.define('create').showIn(OWN, () => ({ items: ['bread'] }), {
    startWith: () => ({ items: [] }),
  });
  const open = () => app.client.getQueryCache().build(app.client, { queryKey: OWN }).state.data;
  app.goOnline();
  create({ id: 'bread', name: 'Bread' });
  await wait(1_000);
  expect(open()).toEqual({ items: ['bread'] });
  app.openChangesOf('noah');
  app.client.clear();
  expect(open()).toBeUndefined();
});

test('on a full device the change takes the place of the cache, or lasts for this run', async () => {
  const app = await start();
  app.client.setQueryData(['old'], { text: 'old' });
  await app.save();
  const setItem = Storage.prototype.setItem;
  const write = jest.spyOn(Storage.prototype, 'setItem');
  write.mockImplementation(function (this: Storage, key, value) {
    if (isCached()) throw new Error('full');
    setItem.call(this, key, value);
  });
  app.add('Bread');
  expect(isCached()).toBe(false);
  write.mockImplementation(() => {
    throw new Error('full');
  });
  app.add('Milk');
  write.mockRestore();
  app.goOnline();
  await wait(1_000);
  expect(server.items).toEqual(['a', 'bread', 'milk']);
});

test('what needs a connection fails at once without one, and is not kept', async () => {
  const app = await start();
  const order = app.define('order', { needsConnection: true });
  const { answer } = order({ id: 'x', name: 'Order' });
  const failure = expect(answer).rejects.toThrow('Network request failed');
  await wait(10);
  await failure;
  expect(app.message()).toBe("You're not connected to the internet");
  app.goOnline();
  await wait(1_000);
  expect(server.items).toEqual(['a']);
});

test('what needs a connection follows what waits and is about the same', async () => {
  const app = await start();
  app.goOnline();
  server.refuses = { status: 503 };
  app.add('Bread');
  await wait(100);
  server.refuses = undefined;
  const wipe = app.define('wipe', { needsConnection: true, touches: () => ['bread'] });
  wipe({ id: 'wiped', name: 'Wipe' });
  await wait(5_000);
  expect(server.items).toEqual(['a', 'bread', 'wiped']);
});

test('what the server makes of something waits for what was changed about it, not for ever', async () => {
  const app = await start();
  app.add('Bread');
  app.goOnline();
  const known = app.untilSent('bread').then(() => [...server.items]);
  await wait(1_000);
  expect(await known).toEqual(['a', 'bread']);
  server.refuses = { status: 503 };
  app.add('Milk');
  const gaveUp = jest.fn();
  void app.untilSent('milk').then(gaveUp);
  await wait(9_000);
  expect(gaveUp).not.toHaveBeenCalled();
  await wait(2_000);
  expect(gaveUp).toHaveBeenCalled();
});

test('the customer hears of a change that the server has failed to answer for a day', async () => {
  const app = await start();
  app.goOnline();
  server.refuses = { status: 500, errors: [{ message: 'broken' }] };
  app.add('Bread');
  await wait(1_000);
  expect(app.message()).toBeUndefined();
  jest.setSystemTime(Date.now() + 25 * 60 * 60 * 1_000);
  await wait(60_000);
  expect(app.message()).toBe('Still not saved: Bread. We keep trying.');
});

test('stored changes of another shape hold up neither the start nor the others', async () => {
  const first = await start();
  first.goOnline();
  await first.read();
  first.goOffline();
  first.add('B');
  await first.save();
  const { EncryptedStorage } = await import('@/app/storage/encryptedStorage');
  const [own] = EncryptedStorage.storeInstance
    .getAllKeys()
    .filter((key) => key.includes('changes/'));
  const write = (id: string, entry: object) =>
    EncryptedStorage.storeInstance.set(own!.replace(/[^/]*$/, id), JSON.stringify(entry));
  write('0000000000000001-a', { id: '0000000000000001-a', kind: 'add', input: {} });
  write('0000000000000002-a', { id: '0000000000000002-a', kind: 'add', input: null });
  write('0000000000000003-a', { kind: 'add', input: { id: 'c', name: 'C' } });
  write('0000000000000004-a', []);

  const second = await start();
  second.goOnline();
  await wait(120_000);
  expect(server.items).toEqual(['a', 'b']);
});
