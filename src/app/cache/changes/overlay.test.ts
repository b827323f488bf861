/** @jest-environment node */
import {
  dehydrate,
  hydrate,
  type InfiniteData,
  InfiniteQueryObserver,
  QueryClient,
  QueryObserver,
} from '@tanstack/react-query';
import { createMemoryStore } from '@/platform/memoryStore';
import type { Change } from './change';
import type { Layer } from './definition';
import { createOutbox } from './outbox';
import { createOverlay } from './overlay';

type List = { items: string[]; total: number };
type Pages = InfiniteData<{ items: string[] }>;

const LIST = ['list'];
const PAGES = ['pages'];

/** The whole way of a change between a cache and a server that answers when it is told to. */
function createApp() {
  const client = new QueryClient({
    defaultOptions: { queries: { retry: false, gcTime: Infinity, staleTime: 60_000 } },
  });
  const server = { items: ['a', 'b', 'c'], refuses: false, isDown: false };
  const layers: Record<string, Layer[]> = {
    remove: [
      {
        findKey: () => LIST,
        lay: (data, id) => {
          const { items, total } = data as List;
          if (!items.includes(id as string)) return data;
          return { items: items.filter((each) => each !== id), total: total - 1 };
        },
      },
      {
        findKey: () => PAGES,
        lay: (data, id) => {
          const { pages, pageParams } = data as Pages;
          if (!pages.some(({ items }) => items.includes(id as string))) return data;
          const without = pages.map(({ items }) => ({
            items: items.filter((each) => each !== id),
          }));
          return { pages: without, pageParams };
        },
      },
    ],
    count: [
      {
        findKey: () => ['number'],
        lay: (data) => ({ count: (data as { count: number }).count - 1 }),
        hasCounts: true,
      },
    ],
    add: [
      {
        findKey: () => ['number'],
        lay: (data) => ({ count: (data as { count: number }).count + 1 }),
        addsUp: true,
      },
    ],
    create: [
      { findKey: (id) => ['made', id], lay: (data) => data, startWith: (id) => ({ name: id }) },
    ],
    mistaken: [
      {
        findKey: () => LIST,
        lay: () => {
          throw new Error('an input of an older app');
        },
      },
    ],
  };
  const outbox = createOutbox({
    store: createMemoryStore(),
    findKind: () => ({ touches: (id: string) => [id] }),
    canSend: () => !server.isDown,
    async send({ kind, input }: Change) {
      await new Promise((resolve) => setTimeout(resolve, 100));
      if (server.refuses) return { verdict: 'refused', error: new Error('no') };
      if (kind === 'remove') server.items = server.items.filter((each) => each !== input);
      return { verdict: 'accepted' };
    },
  });
  const overlay = createOverlay({
    client,
    findLayers: (kind) => layers[kind] ?? [],
    getWaiting: outbox.waiting,
  });
  outbox.follow(overlay.handleNews);

  /** The server reads at once, and its answer takes a second. */
  const queryFn = async (): Promise<List> => {
    const items = [...server.items];
    await new Promise((resolve) => setTimeout(resolve, 1_000));
    return { items, total: items.length };
  };
  const observer = new QueryObserver<List>(client, { queryKey: LIST, queryFn });
  const shown: string[] = [];
  observer.subscribe(({ data }) => {
    const now = data?.items.join('') ?? '';
    if (now !== shown.at(-1)) shown.push(now);
  });
  return { client, server, outbox, overlay, observer, shown };
}

const wait = (time: number) => jest.advanceTimersByTimeAsync(time);

let app: ReturnType<typeof createApp>;
beforeEach(async () => {
  jest.useFakeTimers();
  app = createApp();
  await wait(1_000);
});
afterEach(() => {
  app.observer.destroy();
  jest.useRealTimers();
});

const refetch = () => void app.observer.refetch();

test('no answer brings back what was removed, whenever it was asked for', async () => {
  refetch();
  await wait(10);
  app.outbox.make('remove', 'b');
  await wait(300);
  // Accepted meanwhile, and this answer is older.
  await wait(1_000);
  refetch();
  await wait(1_000);
  expect(app.shown).toEqual(['', 'abc', 'ac']);
  expect(app.observer.getCurrentResult().data).toEqual({ items: ['a', 'c'], total: 2 });
});

test('late news from another tab changes no answer that was asked for since', async () => {
  const at = Date.now();
  await wait(10);
  refetch();
  await wait(1_000);
  const outcome = { verdict: 'accepted' as const, at };
  const change = { id: '1-other', kind: 'remove', input: 'a', outcome };
  app.overlay.handleNews({ type: 'accepted', change });
  expect(app.shown).toEqual(['', 'abc']);
});

test('a refusal takes back its own change only, and asks how things really are', async () => {
  app.server.isDown = true;
  app.outbox.make('remove', 'a');
  app.server.isDown = false;
  app.server.refuses = true;
  await wait(50);
  app.outbox.make('remove', 'c', 60_000);
  await wait(100);
  expect(app.shown).toEqual(['', 'abc', 'bc', 'b', 'ab']);
  expect(app.observer.getCurrentResult().isFetching).toBe(true);
});

test('a refusal after an answer that equals what is shown returns to that answer, not to an older one', async () => {
  app.server.refuses = true;
  app.outbox.make('remove', 'a', 5_000);
  app.server.items = ['b', 'c', 'd'];
  refetch();
  await wait(1_000);
  // Somebody else puts it back: the answer now differs from the one before, and the screen doesn't.
  app.server.items = ['a', 'b', 'c', 'd'];
  refetch();
  await wait(1_000);
  expect(app.shown.at(-1)).toBe('bcd');
  await wait(3_200);
  expect(app.shown.at(-1)).toBe('abcd');
});

test('an undo during a request takes back its own change only', async () => {
  const made = ['a', 'b', 'c'].map((id) => app.outbox.make('remove', id, 3_500));
  refetch();
  await wait(500);
  app.outbox.undo(made[1]!);
  await wait(1_000);
  expect(app.shown).toEqual(['', 'abc', 'bc', 'c', '', 'b']);
});

test('a change makes no old answer look new', async () => {
  const { dataUpdatedAt } = app.observer.getCurrentResult();
  await wait(10_000);
  app.outbox.make('remove', 'a', 5_000);
  expect(app.observer.getCurrentResult().dataUpdatedAt).toBe(dataUpdatedAt);
});

test('a request that is given up brings nothing back', async () => {
  refetch();
  app.outbox.make('remove', 'a', 5_000);
  await app.client.cancelQueries({ queryKey: LIST });
  expect(app.shown.at(-1)).toBe('bc');
});

test('the next page keeps what the earlier ones were like at the server', async () => {
  const all = [['a', 'b'], ['c'], ['d']];
  const options = {
    queryKey: PAGES,
    initialPageParam: 0,
    queryFn: async ({ pageParam }: { pageParam: number }) => ({ items: all[pageParam]! }),
    getNextPageParam: (_last: unknown, pages: unknown[]) => pages.length,
  };
  const observer = new InfiniteQueryObserver(app.client, options);
  const unsubscribe = observer.subscribe(() => {});
  await wait(0);
  app.server.refuses = true;
  app.outbox.make('remove', 'a', 1_000);
  await observer.fetchNextPage();
  await observer.fetchNextPage();
  const items = () => observer.getCurrentResult().data?.pages.map((page) => page.items.join(''));
  expect(items()).toEqual(['b', 'c', 'd']);
  all[0] = ['a', 'b', '(asked again)'];
  await wait(1_099);
  expect(items()).toEqual(['b', 'c', 'd']);
  const seen: unknown[] = [];
  observer.subscribe(() => seen.push(items()));
  await wait(1);
  expect(seen[0]).toEqual(['ab', 'c', 'd']);
  unsubscribe();
});

test('bare numbers are asked for again once all is sent', async () => {
  let count = 9;
  const ask = jest.fn(async () => ({ count }));
  const observer = new QueryObserver(app.client, { queryKey: ['number'], queryFn: ask });
  const unsubscribe = observer.subscribe(() => {});
  await wait(0);
  app.outbox.make('count', 'x');
  app.outbox.make('count', 'y');
  expect(observer.getCurrentResult().data).toEqual({ count: 7 });
  count = 7;
  await wait(150);
  expect(ask).toHaveBeenCalledTimes(1);
  await wait(100);
  expect(ask).toHaveBeenCalledTimes(2);
  expect(observer.getCurrentResult().data).toEqual({ count: 7 });
  unsubscribe();
});

test('a sum is asked for again only when an answer may have had the change in it', async () => {
  let count = 1;
  const ask = jest.fn(async () => ({ count }));
  const observer = new QueryObserver(app.client, { queryKey: ['number'], queryFn: ask });
  const unsubscribe = observer.subscribe(() => {});
  await wait(10);
  app.outbox.make('add', 'x');
  await wait(200);
  expect(ask).toHaveBeenCalledTimes(1);
  expect(observer.getCurrentResult().data).toEqual({ count: 2 });

  app.outbox.make('add', 'y');
  // The server has it, and says so with something else first.
  count = 3;
  await observer.refetch();
  expect(observer.getCurrentResult().data).toEqual({ count: 4 });
  await wait(200);
  expect(ask).toHaveBeenCalledTimes(3);
  expect(observer.getCurrentResult().data).toEqual({ count: 3 });
  unsubscribe();
});

test('what was made here can be opened before the server knows it, and is gone when refused', async () => {
  const known: string[] = [];
  const queryFn = async () => {
    if (known.length === 0) throw new Error('not found');
    return { name: 'from the server' };
  };
  app.outbox.make('create', 'x', 1_000);
  const observer = new QueryObserver<{ name: string }>(app.client, {
    queryKey: ['made', 'x'],
    queryFn,
  });
  const unsubscribe = observer.subscribe(() => {});
  const look = () => {
    const { status, data } = observer.getCurrentResult();
    return [status, data?.name];
  };
  expect(look()).toEqual(['success', 'x']);
  await wait(10);
  expect(look()).toEqual(['success', 'x']);
  expect(app.overlay.answerOf(observer.getCurrentResult().data)).toBeUndefined();
  known.push('x');
  await wait(1_200);
  expect(look()).toEqual(['success', 'from the server']);

  known.pop();
  app.server.refuses = true;
  app.outbox.make('create', 'y');
  observer.setOptions({ queryKey: ['made', 'y'], queryFn });
  expect(look()).toEqual(['success', 'y']);
  await wait(200);
  expect(look()).toEqual(['error', undefined]);
  unsubscribe();
});

test('what somebody writes by hand still gets the changes', async () => {
  app.outbox.make('remove', 'a', 5_000);
  app.client.setQueryData(LIST, { items: ['a', 'b', 'z'], total: 3 });
  expect(app.shown.at(-1)).toBe('bz');
});

test('a change that can no longer be drawn hides nothing else', async () => {
  app.outbox.make('mistaken', 'x', 5_000);
  app.outbox.make('remove', 'a', 5_000);
  expect(app.shown.at(-1)).toBe('bc');
});

test('another customer has nothing of what was accepted before', async () => {
  app.outbox.make('remove', 'a');
  await wait(200);
  app.overlay.forget();
  app.client.clear();
  const other = new QueryClient();
  other.setQueryData(LIST, { items: ['a'], total: 1 });
  hydrate(app.client, dehydrate(other));
  expect(app.client.getQueryData(LIST)).toEqual({ items: ['a'], total: 1 });
});
