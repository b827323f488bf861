import { randomUUID } from 'node:crypto';
import { now } from '../control/state.ts';
import { addressOf, contactOf } from './contacts.ts';
import { findCustomer, hasHistory, SEED_CUSTOMERS } from './customers.ts';
import { addDays, atLocal, localDay } from './localTime.ts';
import { everyNth, round, salesRank, type Product } from './products.ts';
import { saved } from './saved.ts';
import { closingTime, type ServiceType, type Slot } from './slots.ts';
import { isAvailableOnline, webProducts, type ShopName } from './webShop.ts';

export type OrderUnit = 'Pack' | 'Person' | 'Piece' | 'Weight';

export type Line = {
  id: string;
  /** Technical article number. */
  product: string;
  quantity: number;
  unit: OrderUnit;
  comment: string | null;
  isCommentSaved: boolean;
  /** The shop whose catalogue it comes from. Nothing: that of the basket. */
  shop?: ShopName;
  /** What the article cost when the order was placed; it has become dearer since. */
  agreedPrice?: number;
};

export type Basket = {
  orderId: string;
  shop: ShopName | null;
  lines: Line[];
  promotionCode: string | null;
  carrier: 'PektoBox' | 'CardboardBox';
  point: {
    id: string;
    service: ServiceType;
    address: 'yelto' | 'alternative' | null;
    /** Where an order was sent, once that address is another one. */
    sentTo?: ReturnType<typeof addressOf>;
  } | null;
  slot: Slot | null;
  /** A placed order that was reopened keeps its number. */
  isAmending: boolean;
  /** What was in the basket before that; it comes back afterwards. */
  parked?: Basket;
};

export type Order = Basket & {
  placedAt: string;
  comment: string | null;
  phoneNumber: string | null;
};

const orderNumber = () =>
  String(40_000_000 + (Number.parseInt(randomUUID().slice(0, 6), 16) % 9_000_000));

const emptyBasket = (): Basket => ({
  orderId: orderNumber(),
  shop: null,
  lines: [],
  promotionCode: null,
  carrier: 'PektoBox',
  point: null,
  slot: null,
  isAmending: false,
});

const makeLine = (product: Product, quantity: number): Line => ({
  id: `line-${product.technicalNumber}`,
  product: product.technicalNumber,
  quantity,
  unit: 'Piece',
  comment: null,
  isCommentSaved: false,
  shop: 'REDUZ',
});

/** Most customers fetch a full basket; one has only an open order, and one has everything brought home. */
const storedBaskets = saved<Basket>('basket', (sub) => {
  if (!hasHistory(sub)) return emptyBasket();
  const [, onlyOrder] = SEED_CUSTOMERS;
  const home = findCustomer(sub)?.state === 'secondFactor' && contactOf(sub, 'yelto');
  return {
    ...emptyBasket(),
    orderId: '40100200',
    shop: 'REDUZ',
    point: home
      ? { id: home.handoverPointId ?? '5200', service: 'HomeDelivery', address: 'yelto' }
      : { id: '5200', service: 'Collect', address: null },
    lines:
      sub === onlyOrder?.sub
        ? []
        : webProducts('')
            .filter((product) => salesRank(product) < 22)
            .map((product, index) => makeLine(product, 1 + (index % 3))),
  };
});

/**
 * An order that is being changed closes by itself at its deadline, with what has been changed until then. A basket that
 * wasn't ordered in time only loses its time slot.
 */
function closeInTime(sub: string): void {
  const basket = storedBaskets.get(sub);
  if (!basket.slot || now() < closingTime(basket.slot)) return;
  if (!basket.isAmending) {
    storedBaskets.set(sub, { ...basket, slot: null });
    return;
  }
  const { parked: _parked, ...changed } = basket;
  orders.replace(sub, (all) =>
    all.map((order) =>
      order.orderId === basket.orderId && basket.lines.length > 0
        ? { ...order, ...changed, isAmending: false }
        : order,
    ),
  );
  storedBaskets.set(sub, nextBasket(basket));
}

/** To another town they come from another point, at a time that is still to be chosen. An order goes where it was sent. */
function followAddress(sub: string): void {
  const basket = storedBaskets.get(sub);
  const { point, isAmending } = basket;
  if (!point || point.service === 'Collect' || isAmending) return;
  const contact = point.address && contactOf(sub, point.address);
  const { handoverPointId: id, serviceType: service } = contact ?? {};
  if (id === point.id) return;
  const next = id && service ? { ...point, id, service } : null;
  storedBaskets.set(sub, { ...basket, point: next, slot: null });
}

/** An order stays on its way to where it was sent; a basket goes where the customer lives by now. */
export const destinationOf = (sub: string, { point }: Basket) =>
  point?.sentTo ?? (point?.address ? addressOf(sub, point.address) : null);

/** For whoever is about to change an address: what was ordered still goes to the one before. */
export function keepDestinations(sub: string): void {
  const keep = (order: Basket) => {
    if (order.point?.address) order.point.sentTo = destinationOf(sub, order);
  };
  orders.change(sub, (all) => all.forEach(keep));
  if (baskets.get(sub).isAmending) storedBaskets.change(sub, keep);
}

function bringUpToDate(sub: string): void {
  closeInTime(sub);
  followAddress(sub);
}

export const baskets: typeof storedBaskets = {
  get(sub) {
    bringUpToDate(sub);
    return storedBaskets.get(sub);
  },
  set: storedBaskets.set,
  replace(sub, next) {
    bringUpToDate(sub);
    return storedBaskets.replace(sub, next);
  },
  change(sub, edit) {
    bringUpToDate(sub);
    return storedBaskets.change(sub, edit);
  },
};

type Handed = Partial<Pick<Order, 'point' | 'comment' | 'phoneNumber'>>;

const makeOrder = (
  orderId: string,
  days: number,
  turn: number,
  hour = 16,
  handed: Handed = {},
): Order => ({
  ...emptyBasket(),
  orderId,
  shop: 'REDUZ',
  point: { id: '5200', service: 'Collect', address: null },
  slot: { date: addDays(localDay(), days), start: `${hour}:00`, end: `${hour + 2}:00` },
  lines: webProducts('')
    .filter((product) => everyNth(product, 30, turn))
    // What is still to come can be changed; of what was fetched, some is sold out by now.
    .filter((product) => days <= 0 || isAvailableOnline(product))
    .slice(0, 11)
    .map((product, index) => ({
      ...makeLine(product, 1 + (index % 2)),
      ...(index === 0 && { agreedPrice: round(product.price * 0.9) }),
    })),
  placedAt: atLocal(addDays(localDay(), days - 3), '20:12').toISOString(),
  comment: null,
  phoneNumber: '+32 470120001',
  ...handed,
});

/** Enough to look back on: one for every other week. */
const PAST_ORDERS = 8;

/** Who has everything brought home has only a basket. The others have more under way than the home screen shows. */
export const orders = saved<Order[]>('orders', (sub) => {
  if (!hasHistory(sub) || findCustomer(sub)?.state === 'secondFactor') return [];
  return [
    makeOrder('40100118', 3, 4),
    makeOrder('40100109', 5, 13, 14, {
      point: { id: '5200', service: 'HomeDelivery', address: 'yelto' },
      comment: 'De bel is stuk: klop even op het raam.',
      phoneNumber: '+32 470998877',
    }),
    makeOrder('40100112', 6, 17),
    makeOrder('40100115', 8, 21, 10),
    makeOrder('40100121', 10, 25, 14),
    makeOrder('40100097', 0, 9),
    makeOrder('40100089', 0, 13, 10),
    ...Array.from({ length: PAST_ORDERS }, (_, index) =>
      makeOrder(String(40_100_051 - 3 * index), -12 - 14 * index, (17 + 4 * index) % 30),
    ),
  ];
});

const HOUR = 3_600_000;

export function orderStatus({ slot }: Order) {
  if (!slot) return 'IsPending';
  const at = now();
  if (at < closingTime(slot)) return 'IsAmendable';
  if (at.getTime() < atLocal(slot.date, slot.start).getTime() - 2 * HOUR) return 'IsBeingPrepared';
  return at < atLocal(slot.date, '23:00') ? 'IsReadyForCollection' : 'IsCollected';
}

/**
 * What follows once an order is placed or cancelled: the basket that its reopening had put aside, or an empty one for
 * the same shop and point.
 */
export const nextBasket = ({ shop, point, carrier, parked }: Basket): Basket =>
  parked ?? { ...emptyBasket(), shop, point, carrier };
