import { InDoubtError } from '@/app/cache/doOnce';
import { ClientError } from '@/app/server/clientError';
import { showLanguage } from '@/i18n/engine';
import { OrderChangedError, OrderReplacedError, placeOrder } from './placeOrder';
import type { OpenOrder } from './shownOrder';

jest.mock('@/platform/secureStore', () => ({ readSecret: () => 'k'.repeat(32) }));

const LOST = new TypeError('Failed to fetch');

const POINT = { id: '7', name: 'HALLE', timeSlotDate: '2030-01-02', serviceType: null };
const SLOT = { ...POINT, timeSlotStart: '10:00', timeSlotEnd: '11:00' };
const line = (text: string) => ({ id: text, text });
const SHOWN: OpenOrder = {
  orderId: '1',
  isReopened: false,
  lines: [line('milk 2'), line('bread 1')],
  totalPrice: '€ 9,00',
  orderHandoverPoint: SLOT,
};
const NEXT: OpenOrder = { ...SHOWN, orderId: 'next', lines: [] };

beforeAll(() => showLanguage('nl'));
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** `baskets`: what the server says is the basket, question by question; nothing means that it can't be reached. */
async function place(
  baskets: (OpenOrder | undefined)[],
  {
    agreed = SHOWN,
    send = jest.fn().mockResolvedValue({}),
  }: { agreed?: OpenOrder; send?: jest.Mock } = {},
) {
  let questions = 0;
  const readOrder = async () => {
    const basket = baskets[Math.min(questions++, baskets.length - 1)];
    if (!basket) throw LOST;
    return basket;
  };
  const readPlaced = async () => undefined;
  const outcome = placeOrder(agreed, {}, { readOrder, readPlaced, send }).catch(
    (error: unknown) => error,
  );
  await jest.runAllTimersAsync();
  return { outcome: await outcome, send };
}

test.each<[string, Partial<OpenOrder>, RegExp]>([
  [
    'another time',
    { orderHandoverPoint: { ...SLOT, timeSlotStart: '09:00' } },
    /^Tijdstip: .*09:00 - 11:00$/,
  ],
  [
    'another point',
    { orderHandoverPoint: { ...SLOT, id: '8', name: 'AALST' } },
    /^Afhaalpunt: Aalst$/,
  ],
  ['another amount', { lines: [line('milk 3'), line('bread 1')] }, /^Winkelwagen: 2 producten$/],
  ['another price', { totalPrice: '€ 8,00' }, /^Geschat totaal: € 8,00$/],
])('what the customer hasn’t seen isn’t ordered: %s', async (_name, change, told) => {
  const { outcome, send } = await place([{ ...SHOWN, ...change }]);
  expect(outcome).toBeInstanceOf(OrderChangedError);
  expect((outcome as OrderChangedError).changes).toEqual([expect.stringMatching(told)]);
  expect(send).not.toHaveBeenCalled();
});

test('an order is confirmed as the server has it', async () => {
  const present = { ...SHOWN, lines: SHOWN.lines.toReversed() };
  const agreed = { ...SHOWN, totalPrice: '', comment: 'Ring twice' };
  const { outcome } = await place([present], { agreed });
  expect(outcome).toMatchObject({ orderId: '1', totalPrice: '€ 9,00', comment: 'Ring twice' });
});

test('who asks for the same order meanwhile hears its end as well', async () => {
  const send = jest.fn().mockResolvedValue({});
  const [one, other] = await Promise.all([place([SHOWN], { send }), place([SHOWN], { send })]);
  expect(one.outcome).toBe(other.outcome);
  expect(send).toHaveBeenCalledTimes(1);
});

test('another basket isn’t ordered in its place', async () => {
  const { outcome, send } = await place([NEXT]);
  expect(outcome).toBeInstanceOf(OrderReplacedError);
  expect(send).not.toHaveBeenCalled();
});

test('another phone was first by a moment: the basket that was ordered instead is named', async () => {
  const agreed = { ...SHOWN, isReopened: true };
  const send = jest.fn().mockResolvedValue({ orderId: '2' });
  const { outcome } = await place([agreed], { agreed, send });
  expect(outcome).toMatchObject({ name: 'OrderReplacedError', placedId: '2' });
});

test.each([
  ['the next basket', NEXT, 'OrderReplacedError'],
  ['this one', SHOWN, 'ClientError'],
])('a refusal is told of the basket that it concerns: %s', async (_name, present, name) => {
  const refusal = new ClientError({ status: 400, errors: [{}] }, { query: '' });
  const send = jest.fn().mockRejectedValue(refusal);
  expect((await place([SHOWN, present], { send })).outcome).toMatchObject({ name });
});

test('an order in doubt is looked up before anything is sent again', async () => {
  const send = jest.fn().mockRejectedValue(LOST);
  expect((await place([SHOWN, undefined], { send })).outcome).toBeInstanceOf(InDoubtError);
  expect((await place([undefined], { send })).outcome).toBeInstanceOf(InDoubtError);
  // The server was still at it.
  expect((await place([SHOWN, NEXT], { send })).outcome).toMatchObject({ orderId: '1' });
  expect(send).toHaveBeenCalledTimes(1);
});
