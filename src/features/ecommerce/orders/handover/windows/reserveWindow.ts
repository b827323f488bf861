import type { GetBasketContextQuery } from '@/api/schema';
import { defineChange } from '@/app/cache/changes/defineChange';
import type { Server } from '@/app/cache/changes/definition';
import {
  getBasketContextDocument,
  getPektoBasketDocument,
  getInitialisedContext,
  isHomeDeliveryService,
  PEKTO_BASKET_CONTEXT_KEYS,
  pektoBasketContextCache,
} from '@/features/ecommerce/basket';
import {
  pektoReserveHandoverWindowDocument,
  pektoValidateHandoverWindowDocument,
} from '../../operations';
import type { ChosenWindow } from './chosenWindow';

export type ReservedSlot = { date: string; start: string; end: string };

/** What both kinds of reservation have in common: they are made at once or not at all, after the choice of a point. */
const RESERVATION = {
  needsConnection: true,
  touches: () => ['handover'],
  explain: () => null,
  find: findReserved,
};

/** The time slot of the open basket. */
export const reserveWindow = defineChange<ChosenWindow, ReservedSlot>({
  ...RESERVATION,
  name: 'pektoReserveHandoverWindow',
  async send(
    { handoverPointName: _name, orderItemsToDelete: _items, zipCode: _zipCode, ...variables },
    { request },
  ) {
    const { pektoReserveHandoverWindow: slot } = await request(
      pektoReserveHandoverWindowDocument,
      variables,
    );
    return toSlot(variables, slot?.date, slot?.start, slot?.end);
  },
}).showIn(PEKTO_BASKET_CONTEXT_KEYS.pektoBasketContext, layWindow);

/** The time slot, and maybe another point, of an order that is being changed. */
export const validateWindow = defineChange<ChosenWindow, ReservedSlot>({
  ...RESERVATION,
  name: 'pektoValidateHandoverWindow',
  async send({ handoverPointName: _name, ...variables }, { request }) {
    const { pektoValidateHandoverWindow: slot } = await request(
      pektoValidateHandoverWindowDocument,
      variables,
    );
    return toSlot(
      variables,
      slot?.handoverWindowDate,
      slot?.handoverWindowStartTime,
      slot?.handoverWindowEndTime,
    );
  },
}).showIn(PEKTO_BASKET_CONTEXT_KEYS.pektoBasketContext, layWindow);

/** Asked for once more, a slot can be full: with this very reservation. */
async function findReserved(
  wanted: ChosenWindow,
  { request }: Server,
): Promise<ReservedSlot | undefined> {
  const { date, startTime: start, endTime: end, orderItemsToDelete } = wanted;
  // With the time that was reserved before, only they tell whether this request has arrived.
  if (orderItemsToDelete?.length) {
    const { pektoBasket } = await request(getPektoBasketDocument, {});
    if (pektoBasket?.items?.some(({ orderItemId: id }) => orderItemsToDelete.includes(id)))
      return undefined;
  }
  const context = getInitialisedContext(await request(getBasketContextDocument, {}));
  const point = context?.handoverPoint;
  // One point brings groceries to many addresses, and hands them over as well.
  const isThere =
    point?.id === wanted.handoverPointId &&
    point.serviceType === wanted.serviceType &&
    (!isHomeDeliveryService(wanted.serviceType) ||
      !wanted.zipCode ||
      context?.deliveryAddress?.zipCode === wanted.zipCode);
  const isReserved =
    isThere &&
    point.timeSlotDate === date &&
    point.timeSlotStart === start &&
    point.timeSlotEnd === end;
  return isReserved ? { date, start, end } : undefined;
}

type Text = string | null | undefined;

const toSlot = (wanted: ChosenWindow, date: Text, start: Text, end: Text): ReservedSlot => ({
  date: date ?? wanted.date,
  start: start ?? wanted.startTime,
  end: end ?? wanted.endTime,
});

function layWindow(
  data: GetBasketContextQuery,
  { handoverPointId, serviceType, date, startTime, endTime }: ChosenWindow,
) {
  return pektoBasketContextCache.handleReserveHandoverWindowMutate(data, {
    handoverPointId,
    serviceType,
    timeSlotDate: date,
    timeSlotStart: startTime,
    timeSlotEnd: endTime,
  });
}
