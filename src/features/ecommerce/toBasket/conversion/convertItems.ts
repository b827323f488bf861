import type {
  AddedProducts,
  AmendedOrderDetails,
  ConversionRequest,
  ConversionResult,
  HandoverWindowChoice,
} from './conversion';

/** What the server does for a run. Each fails when it hasn't been done. */
export type ConversionSteps = {
  countBasketLines: () => number;
  /** Fails when it is no longer open. */
  findReopenedOrder: (orderId: string) => Promise<AmendedOrderDetails>;
  emptyBasket: () => Promise<void>;
  addProducts: (request: ConversionRequest) => Promise<AddedProducts>;
  reserveWindow: (choice: HandoverWindowChoice) => Promise<void>;
  closeOrder: (orderId: string) => Promise<void>;
};

export type StepName = 'reopen' | 'empty' | 'add' | 'reserve' | 'check' | 'close';

/**
 * Puts products into the basket or a reopened order. The first step that fails ends it; what was done until then stays.
 * It only throws while the products aren't there: whoever tried again later would have everything twice.
 */
export async function convertItems(
  request: ConversionRequest,
  steps: ConversionSteps,
  enter: (step: StepName) => void,
): Promise<ConversionResult> {
  const { orderMethod, handoverWindow } = request;
  if (orderMethod.method === 'amendable-order') {
    enter('reopen');
    // Its deadline may have closed it, and the products would land in the next basket.
    await steps.findReopenedOrder(orderMethod.orderId);
  } else if (orderMethod.method === 'new-basket' && steps.countBasketLines() > 0) {
    enter('empty');
    await steps.emptyBasket();
  }

  enter('add');
  const added = await steps.addProducts(request);
  try {
    if (orderMethod.method === 'amendable-order') {
      enter('check');
      const order = await steps.findReopenedOrder(orderMethod.orderId);
      enter('close');
      await steps.closeOrder(orderMethod.orderId);
      return { ...request, ...added, ...order };
    }
    if (handoverWindow) {
      enter('reserve');
      await steps.reserveWindow(handoverWindow);
    }
    return { ...request, ...added };
  } catch (failure) {
    // An order that is still open is the basket.
    return { ...request, ...added, orderMethod: { method: 'existing-basket' }, failure };
  }
}
