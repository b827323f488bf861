import { Sink } from './sink';

type Answer = { status: number };

const received: unknown[] = [];
let answers: (Answer | Error)[];

beforeEach(() => {
  jest.useFakeTimers();
  received.length = 0;
  answers = [];
  globalThis.fetch = jest.fn(async (_address, { body }) => {
    const answer = answers.shift() ?? { status: 202 };
    if (answer instanceof Error) throw answer;
    if (answer.status < 300) received.push(JSON.parse(body));
    return { ...answer, ok: answer.status < 300, json: async () => ({}) };
  }) as never;
});
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);

test('records arrive once and in their order, also after a lost connection', async () => {
  answers = [new TypeError('Failed to fetch'), { status: 503 }];
  const sink = new Sink('/sink');
  sink.send({ n: 1 });
  sink.send({ n: 2 });
  await pass(10);
  expect(received).toEqual([]);
  sink.send({ n: 3 });
  await pass(10);
  expect(received).toEqual([]);
  await pass(60_000);
  expect(received.flat()).toEqual([{ n: 1 }, { n: 2 }, { n: 3 }]);
});

test('what is refused is not sent again, and what is forgotten never', async () => {
  answers = [{ status: 413 }, new TypeError('Failed to fetch')];
  const sink = new Sink('/sink');
  sink.send({ n: 1 });
  await pass(10);
  sink.send({ n: 2 });
  sink.forget();
  await pass(60_000);
  expect(received).toEqual([]);
  expect(fetch).toHaveBeenCalledTimes(2);
});
