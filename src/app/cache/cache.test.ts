import type { QueryClient } from '@tanstack/react-query';

jest.mock('@/platform/secureStore', () => ({ readSecret: () => 'k'.repeat(32) }));

/** Starts the app with what the device holds, without a connection at first. */
async function start() {
  jest.resetModules();
  const query = await import('@tanstack/react-query');
  const persist = await import('@tanstack/react-query-persist-client');
  const { UNSAFE_QUERY_CLIENT_REF: client } = await import('./queryClient');
  const { persistOptions, stopPersisting } = await import('./persistence');
  const { APIError } = await import('./APIError');
  const { useStore } = await import('@/app/store/useStore');
  const { EncryptedStorage } = await import('@/app/storage/encryptedStorage');
  query.onlineManager.setOnline(false);
  return {
    client,
    APIError,
    useStore,
    stopPersisting,
    cached: () => EncryptedStorage.getString('REACT_QUERY_OFFLINE_CACHE') ?? '',
    goOnline: () => query.onlineManager.setOnline(true),
    restore: () => persist.persistQueryClientRestore({ queryClient: client, ...persistOptions }),
    async save() {
      await persist.persistQueryClientSave({ queryClient: client, ...persistOptions });
      await jest.advanceTimersByTimeAsync(11_000);
    },
  };
}

const statusOf = (client: QueryClient, key: string) => client.getQueryState([key])?.status;
const settle = () => jest.advanceTimersByTimeAsync(50);

beforeEach(() => {
  localStorage.clear();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('queries in every state survive a restart, except secret ones', async () => {
  const first = await start();
  first.goOnline();
  first.client.setQueryData(['stores'], ['Halle']);
  void first.client.fetchQuery({ queryKey: ['slow'], queryFn: () => new Promise(() => {}) });
  await first.client
    .fetchQuery({ queryKey: ['failed'], queryFn: () => Promise.reject(new Error('no')) })
    .catch(() => undefined);
  await first.client.fetchQuery({
    queryKey: ['hint'],
    queryFn: () => Promise.resolve('eyJ-secret'),
    meta: { isSecret: true },
  });
  await first.save();
  expect(first.cached()).not.toContain('eyJ-secret');
  expect(first.cached()).toContain('Halle');
  expect(JSON.stringify({ ...localStorage })).not.toContain('Halle');

  const second = await start();
  await second.restore();
  expect(second.client.getQueryData(['stores'])).toEqual(['Halle']);
  expect(['slow', 'failed', 'hint'].map((key) => statusOf(second.client, key))).toEqual([
    'pending',
    'error',
    undefined,
  ]);
});

test('an app that is closed right after a change keeps it', async () => {
  const { client, cached } = await start();
  const persist = await import('@tanstack/react-query-persist-client');
  const { persistOptions } = await import('./persistence');
  persist.persistQueryClientSubscribe({ queryClient: client, ...persistOptions });
  client.setQueryData(['stores'], ['Halle']);
  expect(cached()).toBe('');
  const visibility = jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
  document.dispatchEvent(new Event('visibilitychange'));
  visibility.mockRestore();
  expect(cached()).toContain('Halle');
});

test('what comes while nobody sees the app is written without a pause', async () => {
  const { client, cached } = await start();
  const persist = await import('@tanstack/react-query-persist-client');
  const { persistOptions } = await import('./persistence');
  const visibility = jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
  client.setQueryData(['profile'], 'Emma '.repeat(100_000));
  await persist.persistQueryClientSave({ queryClient: client, ...persistOptions });
  jest.advanceTimersByTime(10_000);
  visibility.mockRestore();
  expect(cached()).toContain('Emma');
});

test('who signs out while the copy is being written leaves nothing behind', async () => {
  const { client, cached } = await start();
  const persist = await import('@tanstack/react-query-persist-client');
  const { clearCache, persistOptions } = await import('./persistence');
  client.setQueryData(['profile'], 'Emma '.repeat(100_000));
  await persist.persistQueryClientSave({ queryClient: client, ...persistOptions });
  jest.advanceTimersByTime(10_000);
  clearCache();
  await jest.advanceTimersByTimeAsync(11_000);
  expect(cached()).toBe('');
});

test('a secret answer that comes again and again writes nothing', async () => {
  const { client, save, cached } = await start();
  client.setQueryData(['stores'], ['Halle']);
  await save();
  const before = cached();
  const write = jest.spyOn(Storage.prototype, 'setItem');
  for (const amount of [1, 2]) {
    const options = { queryKey: ['request'], queryFn: () => amount, meta: { isSecret: true } };
    client.getQueryCache().build(client, options).setData(amount);
    await save();
  }
  expect(write).not.toHaveBeenCalled();
  client.setQueryData(['stores'], ['Aalst']);
  await save();
  expect(cached()).not.toBe(before);
  write.mockRestore();
});

test('after a day without the app it knows only what is to be kept for longer', async () => {
  const day = 24 * 60 * 60 * 1000;
  const first = await start();
  first.goOnline();
  first.client.setQueryData(['stores'], ['Halle']);
  const lists = { queryKey: ['lists'], queryFn: () => ['Weekend'], meta: { keepFor: 14 * day } };
  await first.client.fetchQuery(lists);
  await first.save();
  const { timestamp } = JSON.parse(first.cached());
  for (const [days, known] of [
    [3, ['Weekend']],
    [15, undefined],
  ] as const) {
    jest.setSystemTime(timestamp + days * day);
    const { client, restore } = await start();
    await restore();
    expect(client.getQueryData(['stores'])).toBeUndefined();
    expect(client.getQueryData(['lists'])).toEqual(known);
  }
});

test('what came while the clock was ahead shows, and is asked for anew', async () => {
  const tomorrow = Date.now() + 24 * 60 * 60 * 1000;
  const first = await start();
  first.client.setQueryData(['stores'], ['Halle'], { updatedAt: tomorrow });
  first.client.setQueryData(['lists'], ['Weekend']);
  await first.save();
  const { client, restore } = await start();
  await restore();
  expect(client.getQueryData(['stores'])).toEqual(['Halle']);
  const isStale = (key: string) =>
    client
      .getQueryCache()
      .find({ queryKey: [key] })
      ?.isStaleByTime(60_000);
  expect([isStale('stores'), isStale('lists')]).toEqual([true, false]);
});

test('a cache that would fill the storage keeps its newest queries', async () => {
  const { client, save, cached } = await start();
  for (let index = 0; index < 10; index += 1) {
    const updatedAt = Date.now() + index;
    client.setQueryData([`query ${index}`], 'x'.repeat(400_000), { updatedAt });
  }
  await save();
  expect(cached()).toContain('query 9');
  expect(cached()).not.toContain('query 0');
  expect(cached().length).toBeLessThan(2_000_000);
});

test('after a hard reset the cache is empty and stays off the device', async () => {
  const { client, save, cached, stopPersisting } = await start();
  client.setQueryData(['stores'], ['Halle']);
  await save();
  stopPersisting();
  expect(client.getQueryData(['stores'])).toBeUndefined();
  client.setQueryData(['stores'], ['Gent']);
  await save();
  expect(cached()).toBe('');
});

test.each([
  ['no descriptor', undefined, false, false],
  ['an ignored failure', { withUserFeedback: true, shouldIgnoreError: () => true }, false, false],
  ['no feedback wanted', {}, true, false],
  ['feedback wanted', { withUserFeedback: true, message: 'Sorry' }, true, true],
])('a failed query with %s', async (_name, descriptor, isTraced, isShown) => {
  const { client, APIError, goOnline, useStore } = await start();
  const { Tracing } = await import('@/identity/tracing/tracing');
  const trace = jest.spyOn(Tracing, 'traceException');
  goOnline();
  const queryFn = jest.fn(() => Promise.reject(new Error('no')));
  const meta = { error: descriptor && new APIError(descriptor) };
  await client.fetchQuery({ queryKey: ['stores'], queryFn, meta }).catch(() => undefined);
  expect(trace).toHaveBeenCalledTimes(isTraced ? 1 : 0);

  const { currentError } = useStore.getState();
  expect(currentError?.message).toBe(isShown ? 'Sorry' : undefined);
  currentError?.retryAction?.();
  await settle();
  expect(queryFn).toHaveBeenCalledTimes(isShown ? 2 : 1);
});

test('a quiet reader of a query doesn’t silence one that wants to tell', async () => {
  const { client, APIError, goOnline, useStore } = await start();
  const { QueryObserver } = await import('@tanstack/react-query');
  goOnline();
  const read = (error?: InstanceType<typeof APIError>) =>
    new QueryObserver(client, {
      queryKey: ['stores'],
      queryFn: () => Promise.reject(new Error('no')),
      meta: { error },
    }).subscribe(() => undefined);
  const leave = [read(new APIError({ withUserFeedback: true, message: 'Sorry' })), read()];
  await settle();
  expect(useStore.getState().currentError?.message).toBe('Sorry');
  for (const each of leave) each();
});
