import { type BasketToCheck, findObstacle } from './findObstacle';

const SLOT = { id: '1', name: 'Gent', timeSlotStart: '10:00', timeSlotEnd: '12:00' };
const FINE = {
  totalPriceWithoutDiscounts: 50,
  handoverPoint: SLOT,
  minimumOrderValue: 50,
  unavailableItems: [],
  orderLimitExceededMessage: undefined,
} as unknown as BasketToCheck;
const open = { ...SLOT, timeSlotEnd: null } as BasketToCheck['handoverPoint'];

test.each<[string, Partial<BasketToCheck>, string | undefined]>([
  ['exactly the minimum', {}, undefined],
  ['no minimum', { minimumOrderValue: null, totalPriceWithoutDiscounts: 1 }, undefined],
  ['a cent short', { totalPriceWithoutDiscounts: 49.99, handoverPoint: null }, 'minimum value'],
  [
    'too heavy, before anything else',
    { orderLimitExceededMessage: 'Too heavy', totalPriceWithoutDiscounts: 1 },
    'order limit',
  ],
  ['no end of the slot', { handoverPoint: open, unavailableItems: [{ id: '1' }] }, 'time slot'],
  ['something sold out', { unavailableItems: [{ id: '1' }] }, 'unavailable products'],
])('%s', (_name, basket, obstacle) => {
  expect(findObstacle({ ...FINE, ...basket })).toBe(obstacle);
});
