/*
 * Lets a customer choose where and when an order is handed over. The point and the time slot are
 * kept in the customer's basket, and the slot belongs to one point and one service. Before either
 * is set, the basket is tested against the new choice: whether the point's brands cover each line,
 * whether the order limits hold, and, if asked for, whether promotions end before the day. A
 * failed test refuses the request with the data the app needs to explain it.
 */
import { priceLines } from '../world/basketPrices.ts';
import { baskets, type Basket, type Line } from '../world/baskets.ts';
import { contactOf, deliveryTo, NICKNAMES } from '../world/contacts.ts';
import { euro, text } from '../world/language.ts';
import { findPoint } from '../world/places.ts';
import { arePromotionsOver } from '../world/promotions.ts';
import { handoverDays, type ServiceType, type Slot } from '../world/slots.ts';
import { brandsAt, SHOPS } from '../world/webShop.ts';
import { answerLine, answerOrderLimit } from './basketAnswer.ts';
import { say, signedIn, type Context } from './context.ts';
import { badRequest, notFound, refuse } from './refusal.ts';

/**
 * A time slot as the app sends it back. Times may carry seconds and the date may come in several
 * forms, so reserve brings them into one form before comparing.
 */
type Window = {
  handoverPointId: string;
  date: string;
  startTime: string;
  endTime: string;
  serviceType: ServiceType;
  shouldCheckBasketPromotions?: boolean;
  /** Of the address, for an order that is being changed: it gets another one together with the time. */
  zipCode?: string;
};

export const handoverResolvers = {
  pektoHandoverPointDetails: (
    { handoverPointId }: { handoverPointId: string },
    context: Context,
  ) => {
    // An unknown point gives an empty answer here, not a refusal as when it is selected.
    const place = findPoint(handoverPointId);
    return (
      place && {
        branchId: place.branchId,
        placeId: place.placeId,
        commercialName: place.name,
        isActive: place.isActive,
        canHandleNonFoodPackages: place.city.name !== 'Mechelen',
        messages: place.isActive
          ? []
          : [{ type: { id: 'CLOSED', description: null }, text: say(CLOSED, context) }],
      }
    );
  },
  pektoHandoverPointByAddress: ({
    postalCode,
    countryCode,
  }: {
    postalCode: string;
    countryCode: string;
  }) => {
    const delivery = deliveryTo(postalCode, countryCode);
    return delivery && { handoverPointId: delivery.handoverPointId };
  },
  // feeSummary has one entry per colour, in the order the colours first appear. The map keeps the
  // last slot of each, so with green, red, green the fees for green come from the third slot. That
  // is right as long as slots of one colour on a day cost the same.
  pektoGetAvailableHandoverWindows: ({
    handoverPointId,
    serviceType,
  }: {
    handoverPointId: string;
    serviceType: ServiceType;
  }) =>
    handoverDays(handoverPointId, serviceType).map(({ date, slots }) => ({
      date,
      timeSlots: slots,
      feeSummary: [...new Map(slots.map((slot) => [slot.colorCode, slot])).values()].map(
        ({ colorCode, serviceCostFee, deliveryFee }) => ({
          colorCode,
          serviceFee: serviceCostFee,
          deliveryFee,
        }),
      ),
    })),
  pektoYComRegCarrierType: ({ serviceType }: { serviceType: ServiceType }) => ({
    pektoDeliveryCarrierTypes:
      serviceType === 'HomeDeliveryDriver' ? ['CardboardBox'] : ['PektoBox', 'CardboardBox'],
  }),
  pektoYComRegDeliveryFeeNotApplicable: () => ({ serviceTypes: ['Collect'] }),

  pektoSelectHandoverPoint: (
    {
      handoverPointId,
      handoverPointService,
      contactNickname,
      orderItemsToDelete = [],
    }: {
      handoverPointId: string;
      handoverPointService: ServiceType;
      contactNickname?: 'Alternative' | 'Yelto';
      orderItemsToDelete?: string[];
    },
    context: Context,
  ) => {
    if (!findPoint(handoverPointId)) notFound('handover point');
    baskets.change(signedIn(context).sub, (basket) => {
      // Lines the customer agreed to give up go first, so they neither count as unavailable nor
      // towards the limits checked next.
      basket.lines = basket.lines.filter(({ id }) => !orderItemsToDelete.includes(id));
      const point = { id: handoverPointId, service: handoverPointService };
      const lost = findLost(basket, point);
      // Plain ids here, while pektoValidateHandoverWindow wraps each one in an object with
      // orderItemId.
      if (lost.length > 0) refuseLines(lost.map(({ id }) => id));
      checkLimit(basket, point, context);
      // A slot is valid only for its point and service, so a change of either clears it. This must
      // run before basket.point is overwritten below, or there would be no difference to see.
      // Choosing the same point again keeps the slot.
      if (basket.point?.id !== handoverPointId || basket.point.service !== handoverPointService)
        basket.slot = null;
      basket.point = {
        id: handoverPointId,
        service: handoverPointService,
        address: contactNickname ? (contactNickname === 'Yelto' ? 'yelto' : 'alternative') : null,
      };
    });
    return { handoverPointId };
  },
  pektoReserveHandoverWindow: (window: Window, context: Context) => reserve(window, context),
  pektoValidateHandoverWindow: (
    { orderItemsToDelete = [], ...window }: Window & { orderItemsToDelete?: string[] },
    context: Context,
  ) => {
    // The checks use the point from the request, which may differ from the one in the basket. They
    // come before reserve, so a slot is taken only if the basket passes.
    baskets.change(signedIn(context).sub, (basket) => {
      basket.lines = basket.lines.filter(({ id }) => !orderItemsToDelete.includes(id));
      const point = { id: window.handoverPointId, service: window.serviceType };
      const lost = findLost(basket, point);
      if (lost.length > 0) refuseLines(lost.map(({ id }) => ({ orderItemId: id })));
      checkLimit(basket, point, context);
    });
    const slot = reserve(window, context);
    // Returns the day and times in the form that was stored, not as they were sent.
    return {
      handoverPointId: window.handoverPointId,
      handoverWindowDate: slot.date,
      handoverWindowStartTime: slot.start,
      handoverWindowEndTime: slot.end,
    };
  },
};

const CLOSED = text(
  'Dit afhaalpunt is tijdelijk gesloten voor verbouwingen.',
  'Ce point d’enlèvement est temporairement fermé pour travaux.',
  'This pick-up point is closed for building works for now.',
);

type Point = { id: string; service: ServiceType };

/** What the brands of a point don't have. */
const findLost = ({ lines, shop }: Basket, point: Point): Line[] =>
  lines.filter((line) => !brandsAt(point).includes(SHOPS[line.shop ?? shop ?? 'REDUZ'].brand));

const refuseLines = (orderItems: unknown[]) =>
  refuse({
    status: 400,
    type: 'UNAVAILABLE_PRODUCTS',
    detail: 'The point does not hand over everything in the basket.',
    orderItems,
  });

function checkLimit(basket: Basket, { id, service }: Point, context: Context) {
  // The limits are worked out on a copy of the basket that already has the new point, since the
  // real basket must not get it until the check has passed. Only the first warning is reported.
  const [warning] = answerOrderLimit(
    { ...basket, point: { id, service, address: null } },
    context,
  ).warnings;
  if (warning) refuse({ status: 400, type: 'ORDER_LIMITS_EXCEEDED', message: warning.message });
}

function checkPromotions(basket: Basket, context: Context) {
  // Each line with a promotion applied is reported, along with the discount that would be lost.
  // Without such lines the reservation goes on.
  const reduced = priceLines(basket.lines).filter(({ applied }) => applied.length > 0);
  if (reduced.length === 0) return;
  refuse({
    status: 400,
    type: 'INVALID_PROMOTIONS',
    detail: 'Some promotions are over by then.',
    orderItems: reduced.map((line) => ({
      productName: answerLine(line, basket.shop ?? 'REDUZ', context).name,
      promoStrapLine: say(lostDiscount(line.discount), context),
    })),
  });
}

const lostDiscount = (discount: number) =>
  text(`${euro(discount)} korting`, `${euro(discount)} de réduction`, `${euro(discount)} discount`);

function reserve(window: Window, context: Context): Slot {
  const { handoverPointId, date, startTime, endTime, serviceType, shouldCheckBasketPromotions } =
    window;
  // Either form of a day is understood: "20240305" or "2024-03-05", with or without a time behind it.
  const day = date.replace(/^(\d{4})-?(\d\d)-?(\d\d).*$/, '$1-$2-$3');
  const slots = handoverDays(handoverPointId, serviceType).flatMap((offered) => offered.slots);
  // Only day and start time pick the slot; "10:00:00" is cut to "10:00" to match.
  const wanted = slots.find((slot) => slot.date === day && slot.start === startTime.slice(0, 5));
  // A slot that isn't offered is undefined here and is refused just like one that is full.
  if (!wanted?.available) {
    badRequest('slot-unavailable', 'The time slot is full or past.');
  }
  const slot = { date: day, start: startTime.slice(0, 5), end: endTime.slice(0, 5) };
  const { sub } = signedIn(context);
  baskets.change(sub, (basket) => {
    // Promotions are checked only if the app asks for it, so a customer who accepts the loss can
    // send the request again without the flag.
    if (arePromotionsOver(day) && shouldCheckBasketPromotions) checkPromotions(basket, context);
    // Reads the address from the old point, so it has to run before basket.point is replaced.
    const address = findAddress(sub, window, basket.point?.address ?? null);
    // A new time alone leaves an order on its way to where it was sent.
    const sentTo = address && !window.zipCode ? basket.point?.sentTo : undefined;
    basket.slot = slot;
    basket.point = { id: handoverPointId, service: serviceType, address, sentTo };
  });
  return slot;
}

type Address = NonNullable<Basket['point']>['address'];

/**
 * Chooses the address for a delivery; a collected order has none. Without a postcode the present
 * address stays. With one, the present address is kept if it matches, else the first nickname that
 * matches is taken, else the present one stays after all. If both addresses have the same
 * postcode, the order therefore doesn't jump from one to the other.
 */
function findAddress(sub: string, { serviceType, zipCode }: Window, present: Address): Address {
  if (serviceType === 'Collect') return null;
  const isThere = (nickname: Address) => nickname && contactOf(sub, nickname)?.zipCode === zipCode;
  return !zipCode || isThere(present) ? present : (NICKNAMES.find(isThere) ?? present);
}
