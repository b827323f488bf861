import { defineSave } from '@/app/cache/defineSave';
import { isNotFoundClientError } from '@/app/server/clientError';
import {
  PEKTO_BASKET_CONTEXT_KEYS,
  PEKTO_BASKET_KEYS,
  pektoBasketContextCache,
} from '@/features/ecommerce/basket';
import { PEKTO_ORDER_MANAGEMENT_KEYS } from '../data/queryKeys';
import { pektoCancelOrderDocument, pektoOrderByStatusDocument } from '../operations';

type Cancellation = {
  orderId: string;
  /** It was opened again, and is what the customer has in the basket. */
  isBasket: boolean;
};

export const cancelOrder = defineSave<Cancellation, unknown>({
  name: 'pektoCancelOrder',
  isPatient: true,
  send: ({ orderId }, { request }) => request(pektoCancelOrderDocument, { orderId }),
  // Another phone, or an earlier try, has cancelled it.
  judge: (error) => (isNotFoundClientError(error) ? 'accepted' : undefined),
  async find({ orderId }, { request }) {
    const orders = (await request(pektoOrderByStatusDocument, {})).pektoOrderByStatus?.nodes;
    return orders?.every((order) => order.orderId !== orderId) ? {} : undefined;
  },
  outdates: () => [
    PEKTO_ORDER_MANAGEMENT_KEYS.pektoOrderByStatus(),
    PEKTO_BASKET_KEYS.pektoBasket,
    PEKTO_BASKET_CONTEXT_KEYS.pektoBasketContext,
  ],
  onAccepted({ isBasket }, _reply, client) {
    // Only the server knows what is in the next one.
    if (isBasket) void client.resetQueries({ queryKey: PEKTO_BASKET_KEYS.pektoBasket });
  },
})
  .showIn(PEKTO_ORDER_MANAGEMENT_KEYS.pektoOrderByStatus(), (answer, { orderId }) => {
    const orders = answer.pektoOrderByStatus;
    if (!orders?.nodes?.some((order) => order.orderId === orderId)) return answer;
    const nodes = orders.nodes.filter((order) => order.orderId !== orderId);
    return { pektoOrderByStatus: { ...orders, nodes } };
  })
  .showIn(PEKTO_BASKET_CONTEXT_KEYS.pektoBasketContext, pektoBasketContextCache.handleCancelOrder);
