import type { PlacedOrder } from '../checkoutParameters';

jest.mock('@/platform/secureStore', () => ({ readSecret: () => 'k'.repeat(32) }));

const ORDER = { orderId: '1', totalPrice: '€ 9,00' } as PlacedOrder;
const ATTEMPT = { order: ORDER, lines: [], isReopened: false, details: {} };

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
    end: () => read(() => sentOrder.useEndOfOrder('1')),
  };
}

test('an order that one tab has confirmed isn’t told twice, and every other summary of it leads to the confirmation', async () => {
  const first = await startApp();
  first.rememberSentOrder(ATTEMPT);
  expect(first.inDoubt()).toBeNull();

  const second = await startApp();
  expect(second.inDoubt()).toMatchObject(ATTEMPT);
  expect(second.end()).toEqual({ isAwaited: true });
  expect(second.takeSentOrder('1', { isPlaced: true })).toEqual(ORDER);
  expect(second.inDoubt()).toBeNull();
  expect(second.end()).toEqual({ isAwaited: false });

  for (const reloaded of [await startApp(), await startApp()]) {
    expect(reloaded.inDoubt()).toBeNull();
    expect(reloaded.takeSentOrder('1', { isPlaced: true })).toBeUndefined();
    expect(reloaded.end()).toEqual({ isAwaited: false, confirmedElsewhere: ORDER });
  }
});
