import type { GetPektoBasketQuery } from '@/api/schema';
import { defineChange } from '@/app/cache/changes/defineChange';
import { RefusedError } from '@/app/cache/changes/judge';
import { getInitialisedContext } from '../data/basketContext';
import { PEKTO_BASKET_CONTEXT_KEYS, PEKTO_BASKET_KEYS } from '../data/queryKeys';
import {
  getBasketContextDocument,
  getPektoBasketDocument,
  pektoEmptyBasketV2Document,
} from '../operations';
import { withContext } from './layOverContext';

/** `productIds`: what is in there, so that changes of it that are still on their way come first. */
export const emptyBasket = defineChange({
  name: 'pektoEmptyBasketV2',
  needsConnection: true,
  async send({ orderId }: { orderId: string; productIds: string[] }, { request }) {
    // Another phone may have reopened an order, which nobody has asked to empty.
    const context = getInitialisedContext(await request(getBasketContextDocument, {}));
    if (context?.isAmendingOrder) throw new RefusedError();
    return request(pektoEmptyBasketV2Document, { orderId });
  },
  async find({ orderId }, { request }) {
    const { pektoBasket } = await request(getPektoBasketDocument, {});
    const isEmpty = pektoBasket?.orderId === orderId && !pektoBasket.items?.length;
    return isEmpty ? {} : undefined;
  },
  touches: ({ orderId, productIds }) => [orderId, ...productIds],
  describe: ({ orderId }) => orderId,
  explain: () => null,
})
  .showIn(PEKTO_BASKET_KEYS.pektoBasket, layNothing, { hasCounts: true })
  .showIn(
    PEKTO_BASKET_CONTEXT_KEYS.pektoBasketContext,
    (data) => withContext(data, () => ({ basketItemsCount: 0, basketItemsProductImages: [] })),
    { hasCounts: true },
  );

function layNothing(data: GetPektoBasketQuery): GetPektoBasketQuery {
  const basket = data.pektoBasket;
  if (!basket?.items?.length) return data;
  return { pektoBasket: { ...basket, items: [], warnings: [], totalPrice: 0 } };
}
