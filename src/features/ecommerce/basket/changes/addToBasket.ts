import type { PektoAddProductToBasketMutation } from '@/api/schema';
import type { OrderUnit } from '@/api/schema/enums';
import { defineChange } from '@/app/cache/changes/defineChange';
import { useStore } from '@/app/store/useStore';
import type { YeltoBasicProduct } from '@/features/products';
import type { CartTracking } from '../analytics/cartEvents';
import { trackAddition } from '../analytics/trackBasketChange';
import { PEKTO_BASKET_CONTEXT_KEYS, PEKTO_BASKET_KEYS } from '../data/queryKeys';
import { getPektoBasketDocument, pektoAddProductToBasketDocument } from '../operations';
import { isSameAmount, type PektoBasketItem } from '../domain/basketLine';
import { findLine, getBasketBefore, markBasketOld, noteBasketBefore } from './basketAtServer';
import { commentOnLine } from './commentOnLine';
import { layAddition } from './layOverBasket';
import { layNewLine } from './layOverContext';

export type Addition = {
  catalogId: string;
  productId: string;
  orderUnit: OrderUnit;
  quantity: number;
  /** How it shows until the server knows it, with what the basket already has of the product. */
  line: PektoBasketItem;
  isNewLine: boolean;
  /** Prices are on the screen. */
  shouldUpdateBasketPrice: boolean;
  product: YeltoBasicProduct;
  tracking?: CartTracking;
};

type Added = PektoAddProductToBasketMutation['pektoAddProductToBasket'];

export const addToBasket = defineChange<Addition, Added>({
  name: 'pektoAddProductToBasket',
  needsConnection: true,
  isCreation: true,
  touches: ({ productId }) => [productId],
  describe: ({ line }) => line.name ?? '',
  explain: () => null,
  async send(addition, server) {
    const { catalogId, productId, orderUnit, quantity } = addition;
    await noteBasketBefore(addition, server);
    const variables = { catalogId, productId, orderUnit, quantity };
    const answer = await server.request(pektoAddProductToBasketDocument, variables);
    return answer.pektoAddProductToBasket;
  },
  async find(addition, { request }) {
    const { productId } = addition;
    const before = getBasketBefore(addition);
    // It was never sent.
    if (!before) return undefined;
    const line = findLine(await request(getPektoBasketDocument, {}), productId);
    const isAdded = line && !isSameAmount(line, findLine(before, productId));
    return isAdded ? { ...line, conversionFactor: null, orderLimit: null } : undefined;
  },
  onAccepted(addition, added) {
    if (!added) return;
    markBasketOld();
    const { productComments, setBasketHasContent } = useStore.getState();
    setBasketHasContent(true);
    const remark = productComments[added.productId];
    if (remark)
      void commentOnLine({
        catalogId: addition.catalogId,
        comment: remark.comment,
        remember: remark.remember,
        orderItemId: added.orderItemId,
        childProductId: remark.childProductId,
        productId: added.productId,
      });
    trackAddition(addition);
  },
})
  .showIn(
    PEKTO_BASKET_KEYS.pektoBasket,
    (data, { line }, { reply }) =>
      layAddition(
        data,
        line,
        reply
          ? {
              orderItemId: reply.orderItemId,
              comment: reply.comment,
              isCommentSaved: !!reply.comment,
              quantity: reply.quantity ?? line.quantity,
            }
          : undefined,
      ),
    { hasCounts: ({ shouldUpdateBasketPrice }) => shouldUpdateBasketPrice },
  )
  .showIn(
    PEKTO_BASKET_CONTEXT_KEYS.pektoBasketContext,
    (data, { isNewLine, line }) => (isNewLine ? layNewLine(data, line.thumbnailUrl) : data),
    { hasCounts: true },
  );
