import { defineChange } from '@/app/cache/changes/defineChange';
import { useStore } from '@/app/store/useStore';
import { PEKTO_BASKET_KEYS } from '../data/queryKeys';
import { getPektoBasketDocument, pektoAddCommentToProductFromBasketDocument } from '../operations';
import { findLine } from './basketAtServer';
import { layComment } from './layOverBasket';

export type Remark = {
  catalogId: string;
  comment: string;
  /** For later reservations too. */
  remember: boolean;
  /** Empty for a line that the server didn't know yet when this was made. */
  orderItemId: string;
  /** The server keeps remarks under this one. */
  childProductId: string;
  productId: string;
};

const remark = defineChange<Remark, unknown>({
  name: 'pektoAddCommentToProductFromBasket',
  needsConnection: true,
  lastWins: true,
  touches: ({ productId }) => [`comment on ${productId}`, productId],
  describe: ({ comment }) => comment,
  explain: () => null,
  send({ productId, childProductId, ...variables }, { request, getAnswer }) {
    const line = findLine(getAnswer(PEKTO_BASKET_KEYS.pektoBasket), productId);
    return request(pektoAddCommentToProductFromBasketDocument, {
      ...variables,
      orderItemId: line?.orderItemId || variables.orderItemId,
      productId: childProductId,
    });
  },
  // It is sent once, however often the product comes back.
  onAccepted: ({ childProductId }) => useStore.getState().deleteProductComment(childProductId),
  async find({ productId, comment, remember }, { request }) {
    const line = findLine(await request(getPektoBasketDocument, {}), productId);
    // One that was taken away is null at the server.
    const isThere = line && (line.comment ?? '') === comment && !!line.isCommentSaved === remember;
    return isThere ? {} : undefined;
  },
}).showIn(PEKTO_BASKET_KEYS.pektoBasket, (data, { productId, comment, remember }) =>
  layComment(data, productId, comment, remember),
);

/** Keeps the customer's remark on a line of the basket. */
export const commentOnLine = (input: Remark, errorMessage?: string) =>
  remark(input).answer.catch((error: unknown) =>
    useStore.getState().setUserError({
      error,
      message: errorMessage,
      tracking: {
        topic: 'something went wrong while adding a comment to a product from basket',
      },
    }),
  );
