import type { ContactNickName, ServiceType } from '@/api/schema/enums';
import { defineChange } from '@/app/cache/changes/defineChange';
import { PEKTO_BASKET_CONTEXT_KEYS, pektoBasketContextCache } from '@/features/ecommerce/basket';
import { pektoSelectHandoverPointDocument } from '../../operations';

export type ChosenPoint = {
  handoverPointId: string;
  handoverPointName: string;
  handoverPointService: ServiceType;
  /** Which of the customer's addresses, when it is brought home. */
  contactNickname?: ContactNickName;
  zipCode?: string;
  /** The customer has agreed to lose them. */
  orderItemsToDelete?: string[];
};

type Choice = Omit<ChosenPoint, 'zipCode'> & {
  catalogId: string;
  shouldCheckHOWAvailability: boolean;
};

/** Where the groceries are handed over. It shows at once; refused, the point before is back. */
export const selectPoint = defineChange({
  name: 'pektoSelectHandoverPoint',
  needsConnection: true,
  send: ({ handoverPointName: _name, ...variables }: Choice, { request }) =>
    request(pektoSelectHandoverPointDocument, variables),
  find: 'sendAgain',
  // A time slot is reserved at the point: the server has to know it first.
  touches: () => ['handover'],
  describe: ({ handoverPointName }) => handoverPointName,
  explain: () => null,
}).showIn(
  PEKTO_BASKET_CONTEXT_KEYS.pektoBasketContext,
  (data, { handoverPointService: serviceType, ...point }) =>
    pektoBasketContextCache.handleSelectHandoverPoint(data, { ...point, serviceType }),
);
