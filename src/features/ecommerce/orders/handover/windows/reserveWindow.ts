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
  pektoSelectHandoverPointDocument,
  pektoValidateHandoverWindowDocument,
} from '../../operations';
import type { ChosenWindow } from './chosenWindow';

export type ReservedSlot = { date: string; start: string; end: string };

/** What both kinds of reservation have in common: they are made at once or not at all, after the choice of a point. */
const RESERVATION = {
  needsConnection: true,
  isPatient: true,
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
  async send(wanted, server) {
    const { handoverPointName: _name, contactNickname: _nickname, ...variables } = wanted;
    const { pektoValidateHandoverWindow: slot } = await server.request(
      pektoValidateHandoverWindowDocument,
      variables,
    );
    await chooseAddress(wanted, server);
    return toSlot(
      variables,
      slot?.handoverWindowDate,
      slot?.handoverWindowStartTime,
      slot?.handoverWindowEndTime,
    );
  },
}).showIn(PEKTO_BASKET_CONTEXT_KEYS.pektoBasketContext, layWindow);

/** The time came with a postal code only: with two addresses there, the server can have taken the other one. */
async function chooseAddress(
  { contactNickname, handoverPointId, serviceType }: ChosenWindow,
  { request }: Server,
): Promise<void> {
  if (!contactNickname || !isHomeDeliveryService(serviceType)) return;
  const context = getInitialisedContext(await request(getBasketContextDocument, {}));
  if (!context?.catalogId) throw new Error('There is no basket to bring there');
  await request(pektoSelectHandoverPointDocument, {
    catalogId: context.catalogId,
    handoverPointId,
    handoverPointService: serviceType,
    contactNickname,
    shouldCheckHOWAvailability: true,
  });
}

/** Asked for once more, a slot can be full: with this very reservation. */
async function findReserved(
  wanted: ChosenWindow,
  server: Server,
): Promise<ReservedSlot | undefined> {
  const { request } = server;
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
  if (!isReserved) return undefined;
  await chooseAddress(wanted, server);
  return { date, start, end };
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
