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
  closeOrder: () => Promise<void>;
};

export type StepName = 'reopen' | 'empty' | 'add' | 'reserve' | 'close';

/** Puts products into the basket or a reopened order. The first step that fails ends it; what was done until then stays. */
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
    enter('add');
    const added = await steps.addProducts(request);
    enter('close');
    const order = await steps.findReopenedOrder(orderMethod.orderId);
    await steps.closeOrder();
    return { ...request, ...added, ...order };
  }
  if (orderMethod.method === 'new-basket' && steps.countBasketLines() > 0) {
    enter('empty');
    await steps.emptyBasket();
  }
  enter('add');
  const added = await steps.addProducts(request);
  if (handoverWindow) {
    enter('reserve');
    await steps.reserveWindow(handoverWindow);
  }
  return { ...request, ...added };
}
