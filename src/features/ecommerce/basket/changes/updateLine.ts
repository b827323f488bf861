import type { PektoUpdateProductFromBasketMutation } from '@/api/schema';
import type { OrderUnit } from '@/api/schema/enums';
import { defineChange } from '@/app/cache/changes/defineChange';
import { getFirstErrorExtensions, isNotFoundClientError } from '@/app/server/clientError';
import { haptics } from '@/platform/haptics';
import type { CartTracking } from '../analytics/cartEvents';
import { trackUpdate } from '../analytics/trackBasketChange';
import { PEKTO_BASKET_CONTEXT_KEYS, PEKTO_BASKET_KEYS } from '../data/queryKeys';
import { isSameAmount, type PektoBasketItem } from '../domain/basketLine';
import { getPektoBasketDocument, pektoUpdateProductFromBasketDocument } from '../operations';
import { findLine, getBasketBefore, markBasketOld, noteBasketBefore } from './basketAtServer';
import { layAmount, layPrices } from './layOverBasket';
import { layLostLine } from './layOverContext';

export type LineUpdate = {
  productId: string;
  /** Empty for a line that the server didn't know yet when this was made. */
  orderItemId: string;
  catalogId: string;
  orderUnit: OrderUnit;
  /** 0 takes the line out. */
  quantity: number;
  name?: string | null;
  thumbnailUrl?: string | null;
  isUnitChanged: boolean;
  /** Prices are on the screen. */
  shouldUpdateBasketPrice: boolean;
  /** Refuses when the article has become dearer since it was ordered. */
  shouldCheckPrinceIncrease: boolean;
  isProductAvailable: boolean;
  isSilent?: boolean;
  tracking?: CartTracking;
};

type Updated = NonNullable<PektoUpdateProductFromBasketMutation['pektoUpdateProductFromBasket']>;

type Reply = {
  /** Nothing when the answer was lost, too. */
  updated?: Updated;
  /** The line at the server until then. Nothing when it was gone already. */
  before?: PektoBasketItem;
  orderId: string;
};

export const updateLine = defineChange<LineUpdate, Reply>({
  name: 'pektoUpdateProductFromBasket',
  needsConnection: true,
  lastWins: true,
  touches: ({ productId }) => [productId],
  describe: ({ name }) => name ?? '',
  explain: () => null,
  async send(update, server) {
    if (!update.isSilent) haptics.success();
    const basket = await noteBasketBefore(update, server);
    const before = findLine(basket, update.productId);
    const orderId = basket?.pektoBasket?.orderId ?? '';
    const ask = () =>
      server.request(pektoUpdateProductFromBasketDocument, {
        orderId,
        orderItemId: before?.orderItemId || update.orderItemId,
        productId: update.productId,
        catalogId: update.catalogId,
        orderUnit: update.orderUnit,
        quantity: update.quantity,
        calculateBasket: update.shouldUpdateBasketPrice,
        shouldCheckPrinceIncrease: update.shouldCheckPrinceIncrease,
        isProductAvailable: update.isProductAvailable,
      });
    try {
      const answer = await retryWhileLineIsUnknown(ask);
      return { before, orderId, updated: answer.pektoUpdateProductFromBasket ?? undefined };
    } catch (error) {
      if (update.quantity === 0 && isLineUnknown(error)) return { orderId };
      throw error;
    }
  },
  async find(update, { request }) {
    const { productId, quantity } = update;
    const basket = await request(getPektoBasketDocument, {});
    const line = findLine(basket, productId);
    const isThere = line ? isSameAmount(line, update) : basket.pektoBasket && quantity === 0;
    const before = findLine(getBasketBefore(update), productId);
    return isThere ? { before, orderId: basket.pektoBasket?.orderId ?? '' } : undefined;
  },
  onAccepted(update, reply) {
    markBasketOld();
    if (reply) trackUpdate(update, reply);
  },
})
  .showIn(
    PEKTO_BASKET_KEYS.pektoBasket,
    (data, update, { isAccepted, reply }) => {
      const result = layAmount(data, update, isAccepted);
      return reply?.updated ? layPrices(result, reply.updated) : result;
    },
    {
      hasCounts: ({ shouldUpdateBasketPrice, isUnitChanged }) =>
        shouldUpdateBasketPrice || isUnitChanged,
    },
  )
  .showIn(
    PEKTO_BASKET_CONTEXT_KEYS.pektoBasketContext,
    (data, { quantity, thumbnailUrl }) =>
      quantity === 0 ? layLostLine(data, thumbnailUrl ?? null) : data,
    { hasCounts: true },
  );

const isLineUnknown = (error: unknown) =>
  isNotFoundClientError(error) &&
  getFirstErrorExtensions(error)?.type === 'PRODUCT_NOT_FOUND_IN_BASKET';

const PAUSES = [1_000, 2_000, 4_000];

/** The server can need a moment until it finds a line that it has just added. */
async function retryWhileLineIsUnknown<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  for (const pause of PAUSES) {
    try {
      return await ask();
    } catch (error) {
      if (!isLineUnknown(error)) throw error;
      await new Promise((resolve) => setTimeout(resolve, pause));
    }
  }
  return ask();
}
