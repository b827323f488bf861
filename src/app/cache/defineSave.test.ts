import { dehydrate, hydrate, onlineManager, QueryObserver } from '@tanstack/react-query';
import { ClientError } from '@/app/server/clientError';
import type { OperationDocument } from './useRequest';
import { openChangesOf, sendChangesWith } from './changes/wiring';
import { defineSave } from './defineSave';
import { UNSAFE_QUERY_CLIENT_REF as client } from './queryClient';
import { createQueryKey } from './queryKeys';

type Customer = { name: string };

const NAME = createQueryKey<Customer>({ name: 'customer' });
const READ = 'read' as unknown as OperationDocument<Customer, object>;
const SAVE = 'save' as unknown as OperationDocument<unknown, Customer>;

const lost = new TypeError('Network request failed');
const refusal = new ClientError({ status: 422, errors: [{ message: 'no' }] }, { query: '' });

/** What the server holds, and what it does with each request for the name, one after the other. */
let server: { name: string; saving: 'works' | 'loses the answer' | 'refuses' };
let reads: (() => Promise<unknown>)[];

const read = () => Promise.resolve({ name: server.name });
const ask = jest.fn(async () => (reads.shift() ?? read)() as Promise<Customer>);

const saveName = defineSave<Customer, Customer>({
  name: 'test.saveName',
  send: async (input, { request }) => (await request(SAVE, input), input),
  find: async ({ name }, { request }) =>
    (await request(READ, {})).name === name ? { name } : undefined,
  outdates: () => [NAME],
}).showIn(NAME, (data, { name }) => (data.name === name ? data : { ...data, name }));

function openScreen() {
  const observer = new QueryObserver(client, { queryKey: NAME, queryFn: ask });
  const close = observer.subscribe(() => undefined);
  return { close, shown: () => observer.getCurrentResult().data?.name };
}

const wait = (time: number) => jest.advanceTimersByTimeAsync(time);

beforeEach(() => {
  jest.useFakeTimers();
  client.clear();
  ask.mockClear();
  reads = [];
  server = { name: 'old', saving: 'works' };
  onlineManager.setOnline(true);
  openChangesOf('emma');
  sendChangesWith(async (document, variables) => {
    if ((document as unknown) === READ) return { name: server.name } as never;
    if (server.saving === 'refuses') throw refusal;
    server.name = (variables as Customer).name;
    if (server.saving === 'loses the answer') throw lost;
    return {} as never;
  });
});
afterEach(() => jest.useRealTimers());

const fail = () => Promise.reject(lost);

test.each<[string, () => void]>([
  ['the answer is lost', () => void (server.saving = 'loses the answer')],
  ['all reads after it fail', () => void reads.push(fail, fail, fail, fail, fail)],
])('what was saved shows and stays when %s', async (_when, prepare) => {
  const screen = openScreen();
  await wait(10);
  prepare();
  const saved = saveName({ name: 'new' });
  await wait(100);
  await saved;
  expect(screen.shown()).toBe('new');
  await wait(60_000);
  expect(screen.shown()).toBe('new');
  screen.close();
});

test.each(['first', 'later'])('a %s answer from before never replaces it', async (which) => {
  let answer!: (data: Customer) => void;
  const isLate = () => new Promise((resolve) => void (answer = resolve));
  if (which === 'later') reads.push(read);
  reads.push(isLate);
  const screen = openScreen();
  await wait(10);
  if (which === 'later') void client.refetchQueries({ queryKey: NAME });
  await wait(10);
  const saved = saveName({ name: 'new' });
  await wait(100);
  await saved;
  answer({ name: 'old' });
  await wait(60_000);
  expect(screen.shown()).toBe('new');
  screen.close();
});

test('a copy from the storage has it, and the next screen asks anew although a read has failed', async () => {
  const first = openScreen();
  await wait(10);
  first.close();
  const copy = dehydrate(client);
  client.clear();
  hydrate(client, copy);
  const saved = saveName({ name: 'new' });
  await wait(100);
  await saved;
  expect(client.getQueryData(NAME)).toEqual({ name: 'new' });

  reads.push(fail);
  ask.mockClear();
  openScreen().close();
  await wait(10);
  server.name = 'changed elsewhere';
  const second = openScreen();
  await wait(10);
  expect(ask).toHaveBeenCalledTimes(2);
  expect(second.shown()).toBe('changed elsewhere');
  second.close();
});

test.each<[string, () => void, unknown]>([
  ['a refusal', () => void (server.saving = 'refuses'), refusal],
  ['no connection', () => onlineManager.setOnline(false), expect.any(TypeError)],
])('%s changes nothing, and is told as it was', async (_what, prepare, error) => {
  const screen = openScreen();
  await wait(10);
  prepare();
  const failure = saveName({ name: 'new' }).catch((caught: unknown) => caught);
  await wait(100);
  expect(await failure).toEqual(error);
  expect(screen.shown()).toBe('old');
  await wait(60_000);
  expect(server.name).toBe('old');
  screen.close();
});

test('what the server takes twice is sent again until it answers', async () => {
  const answers = [lost, lost, refusal];
  const again = defineSave<object, unknown>({
    name: 'test.again',
    send: async () => {
      throw answers.shift();
    },
    find: 'sendAgain',
    outdates: () => [],
  });
  const failure = again({}).catch((caught: unknown) => caught);
  await wait(10_000);
  expect(await failure).toBe(refusal);
  expect(answers).toEqual([]);
});
