import { PektoDeliveryCarrierType } from '@/api/schema/enums';
import { showLanguage } from '@/i18n/engine';
import type { PektoOrderDetail } from '../../data/orders';
import { type Attempt, findPlaced } from './findPlaced';
import type { OpenOrder } from './shownOrder';

jest.mock('@/platform/secureStore', () => ({ readSecret: () => 'k'.repeat(32) }));

beforeAll(() => showLanguage('nl'));

const POINT = { id: '7', name: 'HALLE' };
const SLOT = { ...POINT, timeSlotDate: '2030-01-02', timeSlotStart: '10:00', timeSlotEnd: '11:00' };
const MILK = { orderItemId: 'milk', productId: 'milk', quantity: 2, orderUnit: 'Piece' };
const WINE = { ...MILK, orderItemId: 'wine', productId: 'wine' };

const SENT: Attempt = {
  order: {
    orderId: '1',
    totalPrice: '€ 9,00',
    orderHandoverPoint: { ...SLOT, serviceType: 'Collect' } as never,
  },
  isReopened: true,
  lines: [{ id: 'milk', text: 'milk 2 Piece' }],
  details: { comment: 'Ring twice ', carrierType: PektoDeliveryCarrierType.PektoBox },
};
const PLACED = {
  orderId: '1',
  handoverPoint: SLOT,
  serviceType: 'Collect',
  items: [MILK],
  comment: 'Ring twice',
  phoneNumber: '+32 470',
  deliveryCarrierType: null,
};
const NEW = { orderId: 'next', isReopened: false };
const REOPENED = { orderId: 'other', isReopened: true };

type Case = [
  name: string,
  basket: Pick<OpenOrder, 'orderId' | 'isReopened'>,
  placed: object | undefined,
  isPlaced: boolean,
  sent?: Partial<Attempt>,
];

test.each<Case>([
  ['a new basket follows the first one', NEW, undefined, true, { isReopened: false }],
  ['it is still the basket', { ...NEW, orderId: '1' }, PLACED, false, { isReopened: false }],
  ['it was reopened since', { ...REOPENED, orderId: '1' }, PLACED, true, { isReopened: false }],
  ['it is still reopened', { ...REOPENED, orderId: '1' }, PLACED, false],
  ['put aside for another order', REOPENED, undefined, false, { isReopened: false }],
  ['placed, then another was reopened', REOPENED, PLACED, true, { isReopened: false }],
  ['cancelled on another phone', NEW, undefined, false],
  ['placed again as it was changed', NEW, PLACED, true],
  ['put aside with its changed amount', REOPENED, { ...PLACED, items: [WINE] }, false],
  ['put aside with its changed words', REOPENED, { ...PLACED, comment: null }, false],
  [
    'put aside with its changed boxes',
    REOPENED,
    { ...PLACED, deliveryCarrierType: 'CardboardBox' },
    false,
  ],
  [
    'placed without what was sold out',
    NEW,
    PLACED,
    true,
    {
      lines: [...SENT.lines, { id: 'wine', text: 'wine 2 Piece' }],
      details: { orderItemsToDelete: ['wine'] },
    },
  ],
])('after a lost answer: %s', async (_name, basket, placed, isPlaced, sent = {}) => {
  const attempt = { ...SENT, ...sent };
  const found = await findPlaced(attempt, {
    readOrder: async () => basket as OpenOrder,
    readPlaced: async () => placed as PektoOrderDetail | undefined,
  });
  expect(found).toBe(isPlaced ? attempt.order : undefined);
});
