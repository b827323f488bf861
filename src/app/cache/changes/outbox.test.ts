/** @jest-environment node */
import { createMemoryStore } from '@/platform/memoryStore';
import type { ValueChangedListener } from '@/platform/keyValueStore';
import type { Change, TryResult } from './change';
import type { ChangeStore, News } from './changeLog';
import type { FindKind } from './order';
import { createOutbox } from './outbox';

type Input = { id: string; list?: string; amount?: number };

const KINDS: Record<string, ReturnType<FindKind>> = {
  list: { touches: ({ id }: Input) => [id], isCreation: true },
  item: { touches: ({ id, list }: Input) => [id, list!], isCreation: true },
  tick: { touches: ({ id, list }: Input) => [id, list!] },
  amount: { touches: ({ id }: Input) => [id], lastWins: true },
};

const nameOf = ({ kind, input }: Pick<Change, 'kind' | 'input'>) => {
  const { id, amount = '' } = input as Input;
  return `${kind} ${id}${amount}`;
};

/** Answers after 100 ms what it is told to, and notes all that reaches it. */
function createServer() {
  const server = {
    received: [] as string[],
    isDown: false,
    answers: {} as Record<string, TryResult['verdict']>,
    async send(change: Change): Promise<TryResult> {
      const name = nameOf(change);
      await new Promise((resolve) => setTimeout(resolve, 50));
      server.received.push(name);
      await new Promise((resolve) => setTimeout(resolve, 50));
      const verdict = server.isDown ? 'unanswered' : (server.answers[name] ?? 'accepted');
      return { verdict, error: new Error(name) };
    },
  };
  return server;
}

/** One storage, as several tabs see it: each hears of the others' changes a little later. */
function createDevice() {
  const memory = createMemoryStore();
  const tabs = new Set<ValueChangedListener>();
  let last = Promise.resolve();
  return {
    memory,
    openTab(): ChangeStore {
      const listeners = new Set<ValueChangedListener>();
      const hear: ValueChangedListener = (key) => listeners.forEach((each) => each(key, true));
      tabs.add(hear);
      const tellOthers = (key: string) =>
        setTimeout(() => tabs.forEach((tab) => tab !== hear && tab(key)), 1);
      return {
        ...memory,
        set(key, value) {
          memory.set(key, value);
          tellOthers(key);
        },
        delete(key) {
          memory.delete(key);
          tellOthers(key);
        },
        addOnValueChangedListener(listener) {
          listeners.add(listener);
          return { remove: () => void listeners.delete(listener) };
        },
      };
    },
    /** A tab that is closed lets go of the lock. */
    async exclusively<Result>(action: () => Promise<Result>) {
      const before = last;
      const { promise, resolve } = Promise.withResolvers<void>();
      last = promise;
      await before;
      return action().finally(resolve);
    },
  };
}

let server: ReturnType<typeof createServer>;
let isOnline: boolean;

function open(store: ChangeStore = createMemoryStore(), options = {}) {
  const news: string[] = [];
  const outbox = createOutbox({
    store,
    findKind: (name) => KINDS[name],
    send: server.send,
    canSend: () => isOnline,
    ...options,
  });
  outbox.follow((each: News) => {
    const names = [each.change, ...('dropped' in each ? each.dropped : [])].map(nameOf);
    if (each.type !== 'made') news.push(`${each.type}: ${names.join(', ')}`);
  });
  outbox.wake();
  return { ...outbox, news, left: () => outbox.waiting().map(nameOf) };
}

const wait = (time: number) => jest.advanceTimersByTimeAsync(time);

beforeEach(() => {
  jest.useFakeTimers();
  server = createServer();
  isOnline = true;
});
afterEach(() => jest.useRealTimers());

test('a server that still fails after the reconnect loses nothing, and gets everything once it is back', async () => {
  isOnline = false;
  const outbox = open();
  outbox.make('list', { id: 'L' });
  for (const id of ['a', 'b', 'c']) outbox.make('item', { id, list: 'L' });
  await wait(60_000);
  expect(server.received).toEqual([]);

  isOnline = true;
  server.isDown = true;
  outbox.wake();
  await wait(2_000);
  server.isDown = false;
  await wait(4_000);
  expect(outbox.left()).toEqual([]);
  expect(server.received.slice(-4)).toEqual(['list L', 'item a', 'item b', 'item c']);
});

test('the pauses between tries grow to a minute', async () => {
  server.isDown = true;
  const outbox = open();
  outbox.make('list', { id: 'L' });
  const tries = [];
  for (let minute = 0; minute < 10; minute += 1) {
    await wait(60_000);
    tries.push(server.received.splice(0).length);
  }
  expect(tries).toEqual([6, 1, 1, 1, 1, 1, 1, 1, 1, 1]);
  expect(outbox.left()).toEqual(['list L']);
});

test('an app that ends while it sends goes on where it was', async () => {
  const { memory } = createDevice();
  const first = open(memory);
  for (const id of ['a', 'b', 'c']) first.make('list', { id });
  await wait(160);
  first.close();
  server.received = [];
  const second = open(memory);
  await wait(1_000);
  expect(server.received).toEqual(['list b', 'list c']);
  expect(second.left()).toEqual([]);
});

test('of two tabs one sends, both know, and the other takes over when it is closed', async () => {
  const device = createDevice();
  const tabs = [1, 2].map(() => open(device.openTab(), { exclusively: device.exclusively }));
  const [one, other] = tabs as [(typeof tabs)[0], (typeof tabs)[0]];
  one.make('list', { id: 'a' });
  await wait(5);
  other.make('list', { id: 'b' });
  await wait(1_000);
  expect(server.received).toEqual(['list a', 'list b']);
  for (const { news, left } of tabs)
    expect([news, left()]).toEqual([['accepted: list a', 'accepted: list b'], []]);

  one.make('list', { id: 'c' });
  await wait(1);
  one.close();
  await wait(2_000);
  expect(other.left()).toEqual([]);
});

test('what depends on a refused creation goes with it, and nothing else does', async () => {
  server.answers = { 'list L': 'refused' };
  const outbox = open();
  outbox.make('list', { id: 'L' });
  outbox.make('list', { id: 'M' });
  outbox.make('item', { id: 'a', list: 'L' });
  outbox.make('item', { id: 'b', list: 'M' });
  outbox.make('tick', { id: 'a', list: 'L' });
  await wait(1_000);
  expect(server.received).toEqual(['list L', 'list M', 'item b']);
  expect(outbox.news[0]).toBe('refused: list L, item a, tick a');
  expect(outbox.left()).toEqual([]);
});

test('one change that always fails holds up only what is tied to it', async () => {
  server.answers = { 'list L': 'unanswered' };
  const outbox = open();
  outbox.make('list', { id: 'L' });
  outbox.make('item', { id: 'a', list: 'L' });
  outbox.make('list', { id: 'M' });
  outbox.make('item', { id: 'b', list: 'M' });
  await wait(900);
  expect(server.received).toEqual(['list L', 'list M', 'item b']);
  expect(outbox.left()).toEqual(['list L', 'item a']);
});

test('what comes to one list keeps its order when a try fails, but waits for no item for ever', async () => {
  const outbox = open();
  outbox.make('list', { id: 'L' });
  await wait(200);
  server.received = [];
  server.answers = { 'item a': 'unanswered', 'item c': 'unanswered' };
  for (const id of ['a', 'b', 'c', 'd']) outbox.make('item', { id, list: 'L' });
  await wait(500);
  server.answers = { 'item c': 'unanswered' };
  await wait(20_000);
  expect([...new Set(server.received)]).toEqual(['item a', 'item b', 'item c', 'item d']);
  expect(outbox.left()).toEqual(['item c']);
  expect(server.received.indexOf('item b')).toBe(2);
});

test('a held change can be undone in time; what is tied to it waits, the others pass', async () => {
  const outbox = open();
  const removed = outbox.make('tick', { id: 'a', list: 'L' }, 3_500);
  const kept = outbox.make('tick', { id: 'b', list: 'L' }, 3_500);
  outbox.make('amount', { id: 'b', amount: 2 });
  outbox.make('amount', { id: 'c', amount: 1 });
  await wait(3_400);
  expect(server.received).toEqual(['amount c1']);
  expect(outbox.undo(removed)).toBe(true);
  await wait(1_000);
  expect(outbox.undo(kept)).toBe(false);
  expect(server.received).toEqual(['amount c1', 'tick b', 'amount b2']);
  expect(outbox.news[1]).toBe('undone: tick a');
});

test.each([1, 6])(
  'of quick amounts the last one is sent, after the one that is on its way (%i at once)',
  async (atOnce) => {
    const outbox = open(undefined, { atOnce });
    outbox.make('amount', { id: 'a', amount: 1 });
    await wait(10);
    for (const amount of [2, 3, 4]) outbox.make('amount', { id: 'a', amount });
    await wait(60);
    expect(server.received).toEqual(['amount a1']);
    await wait(1_000);
    expect(server.received).toEqual(['amount a1', 'amount a4']);
  },
);

test('where nobody can wait, what is not tied is sent side by side', async () => {
  const outbox = open(undefined, { atOnce: 6 });
  outbox.make('list', { id: 'L' });
  await wait(20);
  outbox.make('item', { id: 'a', list: 'L' });
  outbox.make('list', { id: 'M' });
  await wait(60);
  expect(server.received).toEqual(['list L', 'list M']);
  await wait(100);
  expect(server.received).toEqual(['list L', 'list M', 'item a']);
});

test('a clock that is set back changes no order, and holds nothing for long', async () => {
  isOnline = false;
  const outbox = open();
  outbox.make('list', { id: 'L' });
  outbox.make('tick', { id: 'z', list: 'L' }, 3_500);
  jest.setSystemTime(Date.now() - 3_600_000);
  outbox.make('item', { id: 'a', list: 'L' });
  isOnline = true;
  outbox.wake();
  await wait(1_000);
  expect(server.received).toEqual(['list L', 'tick z', 'item a']);
});

test('an entry that nobody can read, or of a kind that is gone, stops nothing', async () => {
  const { memory } = createDevice();
  memory.set('00000000000000001-a', '{half');
  memory.set(
    '00000000000000002-b',
    JSON.stringify({ id: '00000000000000002-b', kind: 'old', input: {} }),
  );
  const outbox = open(memory);
  outbox.make('list', { id: 'L' });
  await wait(1_000);
  expect(server.received).toEqual(['list L']);
});
