import type { PlacedOrder } from '../checkoutParameters';

jest.mock('@/platform/secureStore', () => ({ readSecret: () => 'k'.repeat(32) }));

const ORDER = { orderId: '1', totalPrice: '€ 9,00' } as PlacedOrder;

/** Each run of the app has its own memory; the storage is that of the device. */
async function startApp() {
  jest.resetModules();
  const sentOrder = require('./sentOrder') as typeof import('./sentOrder');
  const { renderHook } =
    require('@testing-library/react/pure') as typeof import('@testing-library/react/pure');
  // What is stored has been read by then.
  await new Promise((resolve) => setTimeout(resolve));
  const read = <Value>(useValue: () => Value) => renderHook(useValue).result.current;
  return {
    ...sentOrder,
    inDoubt: () => read(() => sentOrder.useOrderInDoubt()),
    placedElsewhere: () => read(() => sentOrder.useOrderPlacedElsewhere('1')),
  };
}

test('an order that one tab has confirmed isn’t told twice, and the next one still hears of it', async () => {
  const first = await startApp();
  first.rememberSentOrder(ORDER);
  expect(first.inDoubt()).toBeNull();

  const second = await startApp();
  expect(second.inDoubt()).toEqual(ORDER);
  expect(second.placedElsewhere()).toBeNull();
  expect(second.takeSentOrder('1', { isPlaced: true })).toEqual(ORDER);
  expect(second.inDoubt()).toBeNull();

  const reloaded = await startApp();
  expect(reloaded.takeSentOrder('1', { isPlaced: true })).toBeUndefined();
  expect(reloaded.placedElsewhere()).toEqual(ORDER);
  reloaded.forgetSentOrder();
  expect((await startApp()).inDoubt()).toBeNull();
});
