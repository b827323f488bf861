import { BasketReplacedError, OrderInDoubtError, placeOnce } from './placeOnce';

const LOST = new TypeError('Failed to fetch');

/** `open`: what the server says is the basket, question by question; nothing means that it can't be reached. */
const place = async (
  orderId: string,
  send: () => Promise<unknown>,
  open: (string | undefined)[],
) => {
  let questions = 0;
  const readOpenOrderId = async () => {
    const id = open[Math.min(questions++, open.length - 1)];
    if (!id) throw LOST;
    return id;
  };
  const order = { orderId, send, readOpenOrderId, onDoubt: () => {}, wait: async () => {} };
  const outcome = await placeOnce(order).then(
    () => 'placed',
    (error: unknown) => (error instanceof OrderInDoubtError ? 'in doubt' : 'failed'),
  );
  return outcome;
};

test.each([
  ['another basket is open: it was placed', ['1', 'next'], 'placed'],
  ['it is still the basket', ['1'], 'failed'],
  ['the server was slow', ['1', '1', 'next'], 'placed'],
  ['the connection comes back after a while', ['1', undefined, undefined, 'next'], 'placed'],
])('a lost answer, and %s', async (_name, open, outcome) => {
  const send = jest.fn().mockRejectedValue(LOST);
  expect(await place('1', send, open)).toBe(outcome);
  expect(send).toHaveBeenCalledTimes(1);
});

test('who asks for the same order meanwhile hears its end as well', async () => {
  const send = jest.fn(() => Promise.resolve());
  expect(await Promise.all([place('3', send, ['3']), place('3', send, ['3'])])).toEqual([
    'placed',
    'placed',
  ]);
  expect(send).toHaveBeenCalledTimes(1);
});

test.each([
  ['it is another one by now', 'next', BasketReplacedError],
  ['nobody can tell', undefined, Error],
])('a basket isn’t sent when %s', async (_name, open, failure) => {
  const send = jest.fn();
  const order = { orderId: '4', send, readOpenOrderId: async () => open, onDoubt: () => {} };
  await expect(placeOnce(order)).rejects.toThrow(failure);
  expect(send).not.toHaveBeenCalled();
});

test('what couldn’t be found out is looked up before anything is sent again', async () => {
  const send = jest.fn().mockRejectedValue(LOST);
  expect(await place('2', send, ['2', undefined])).toBe('in doubt');
  expect(await place('2', send, [undefined])).toBe('in doubt');
  expect(await place('2', send, ['next'])).toBe('placed');
  expect(send).toHaveBeenCalledTimes(1);
});
