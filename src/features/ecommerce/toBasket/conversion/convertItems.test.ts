import type { ConversionRequest, OrderMethod } from './conversion';
import { type ConversionSteps, convertItems } from './convertItems';

const WINDOW = { date: '2030-01-02', startTime: '10:00', endTime: '12:00' };
const AMENDED: OrderMethod = { method: 'amendable-order', orderId: '7' };

/** Runs until `failing`, and gives what the server was asked to do. */
async function run(
  orderMethod: OrderMethod,
  { count = 3, handoverWindow = null as ConversionRequest['handoverWindow'], failing = '' } = {},
) {
  const done: string[] = [];
  const does =
    <Answer>(name: string, answer?: Answer) =>
    async () => {
      if (name === failing) throw new Error(name);
      done.push(name);
      return answer as Answer;
    };
  const steps: ConversionSteps = {
    countBasketLines: () => count,
    findReopenedOrder: does('find', { totalPrice: 12 }),
    emptyBasket: does('empty'),
    addProducts: does('add', { processedProducts: [], unprocessedProducts: [] }),
    reserveWindow: does('reserve'),
    closeOrder: does('close'),
  };
  const request = { orderMethod, handoverWindow, productList: [], trackingList: '' };
  const result = await convertItems(request, steps, () => {}).catch(() => 'failed' as const);
  return { done, result };
}

test.each<[string, OrderMethod, Parameters<typeof run>[1], string[]]>([
  ['a new basket', { method: 'new-basket' }, {}, ['empty', 'add']],
  ['nothing to empty', { method: 'new-basket' }, { count: 0 }, ['add']],
  ['the basket as it is', { method: 'existing-basket' }, {}, ['add']],
  [
    'with a time',
    { method: 'new-basket' },
    { handoverWindow: WINDOW },
    ['empty', 'add', 'reserve'],
  ],
  [
    'an order keeps its time',
    AMENDED,
    { handoverWindow: WINDOW },
    ['find', 'add', 'find', 'close'],
  ],
])('%s', async (_name, orderMethod, options, expected) => {
  const { done, result } = await run(orderMethod, options);
  expect(done).toEqual(expected);
  expect(result).not.toBe('failed');
});

test.each<[string, OrderMethod, string, string[]]>([
  ['a basket that stays full gets nothing', { method: 'new-basket' }, 'empty', []],
  ['what couldn’t be added submits no order', AMENDED, 'add', ['find']],
  ['an order that has closed gets nothing', AMENDED, 'find', []],
])('%s', async (_name, orderMethod, failing, expected) => {
  expect(await run(orderMethod, { failing })).toEqual({ done: expected, result: 'failed' });
});

test.each<[string, OrderMethod, string, string[]]>([
  ['without its time', { method: 'existing-basket' }, 'reserve', ['add']],
  ['in an order that is still open', AMENDED, 'close', ['find', 'add', 'find']],
])('what was added is never added again: %s', async (_name, orderMethod, failing, expected) => {
  const { done, result } = await run(orderMethod, { failing, handoverWindow: WINDOW });
  expect(done).toEqual(expected);
  expect(result).toMatchObject({
    orderMethod: { method: 'existing-basket' },
    failure: new Error(failing),
  });
});
