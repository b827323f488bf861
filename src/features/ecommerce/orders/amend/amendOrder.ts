import { defineSave } from '@/app/cache/defineSave';
import {
  getPektoBasketDocument,
  PEKTO_BASKET_CONTEXT_KEYS,
  pektoBasketContextCache,
} from '@/features/ecommerce/basket';
import { PEKTO_ORDER_MANAGEMENT_KEYS } from '../data/queryKeys';
import { PEKTO_CONTACT_PERSON_KEY } from '../handover/queryKeys';
import { pektoAmendOrderDocument } from '../operations';

/** Opens a placed order again: from then on it is the customer's basket. */
export const amendOrder = defineSave<{ orderId: string }, unknown>({
  name: 'pektoAmendOrder',
  isPatient: true,
  send: ({ orderId }, { request }) => request(pektoAmendOrderDocument, { orderId }),
  async find({ orderId }, { request }) {
    const { pektoBasket } = await request(getPektoBasketDocument, {});
    return pektoBasket?.orderId === orderId ? {} : undefined;
  },
  outdates: () => [
    PEKTO_ORDER_MANAGEMENT_KEYS.pektoOrderByStatus(),
    // They say to which of them the basket goes.
    PEKTO_CONTACT_PERSON_KEY.pektoContactPerson,
  ],
}).showIn(PEKTO_BASKET_CONTEXT_KEYS.pektoBasketContext, pektoBasketContextCache.handleAmendOrder);
