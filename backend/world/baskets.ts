import { randomUUID } from 'node:crypto';
import { now } from '../control/state.ts';
import { contactOf } from './contacts.ts';
import { findCustomer, hasHistory, SEED_CUSTOMERS } from './customers.ts';
import { addDays, atLocal, localDay, weekday } from './localTime.ts';
import { everyNth, round, salesRank, type Product } from './products.ts';
import { saved } from './saved.ts';
import { webProducts, type ShopName } from './webShop.ts';

export type ServiceType = 'Collect' | 'HomeDelivery' | 'HomeDeliveryDriver';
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

export type Slot = { date: string; start: string; end: string };

export type Basket = {
  orderId: string;
  shop: ShopName | null;
  lines: Line[];
  promotionCode: string | null;
  carrier: 'PektoBox' | 'CardboardBox';
  point: { id: string; service: ServiceType; address: 'yelto' | 'alternative' | null } | null;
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
});

/** Most customers fetch a full basket; one has only an open order, and one has everything brought home. */
export const baskets = saved<Basket>('basket', (sub) => {
  if (!hasHistory(sub)) return emptyBasket();
  const [, onlyOrder] = SEED_CUSTOMERS;
  const home = findCustomer(sub)?.state === 'secondFactor' && contactOf(sub, 'yelto');
  return {
    ...emptyBasket(),
    orderId: '40100200',
    shop: 'REDUZ',
    point: home
      ? { id: home.handoverPointId ?? '52001', service: 'HomeDelivery', address: 'yelto' }
      : { id: '52001', service: 'Collect', address: null },
    lines:
      sub === onlyOrder?.sub
        ? []
        : webProducts('')
            .filter((product) => salesRank(product) < 22)
            .map((product, index) => makeLine(product, 1 + (index % 3))),
  };
});

const makeOrder = (orderId: string, days: number, turn: number, hour = 16): Order => ({
  ...emptyBasket(),
  orderId,
  shop: 'REDUZ',
  point: { id: '52001', service: 'Collect', address: null },
  slot: { date: addDays(localDay(), days), start: `${hour}:00`, end: `${hour + 2}:00` },
  lines: webProducts('')
    .filter((product) => everyNth(product, 30, turn))
    .slice(0, 11)
    .map((product, index) => ({
      ...makeLine(product, 1 + (index % 2)),
      ...(index === 0 && { agreedPrice: round(product.price * 0.9) }),
    })),
  placedAt: atLocal(addDays(localDay(), days - 3), '20:12').toISOString(),
  comment: null,
  phoneNumber: '+32 470120001',
});

export const orders = saved<Order[]>('orders', (sub) => {
  if (!hasHistory(sub)) return [];
  return [
    makeOrder('40100118', 3, 4),
    makeOrder('40100097', 0, 9),
    makeOrder('40100089', 0, 13, 10),
    makeOrder('40100051', -12, 17),
    makeOrder('40100012', -33, 21),
  ];
});

/** An order can be placed and changed until ten in the evening before its time slot. */
export const closingTime = ({ date }: Slot) => atLocal(addDays(date, -1), '22:00');

const HOUR = 60 * 60 * 1000;

/** Ready two hours before it can be fetched. */
export function orderStatus({ slot }: Order) {
  if (!slot) return 'IsPending';
  const at = now();
  if (at < closingTime(slot)) return 'IsAmendable';
  if (at.getTime() < atLocal(slot.date, slot.start).getTime() - 2 * HOUR) return 'IsBeingPrepared';
  return at < atLocal(slot.date, '23:00') ? 'IsReadyForCollection' : 'IsCollected';
}

/** For each shop whose products are in the basket. */
export const SERVICE_COST = 5.95;
const DELIVERY_COST = 7;

const isPeak = (start: string) => start >= '16:00';
export const deliveryCostOf = ({ start }: Pick<Slot, 'start'>) =>
  isPeak(start) ? DELIVERY_COST + 2 : DELIVERY_COST;

const PEAK_COLOR = 'F0A04B';
const QUIET_COLOR = '5BAE7C';

/** Two-hour slots for a week, but none on Sundays; the busiest ones fill up first. */
export function handoverDays(service: ServiceType) {
  return Array.from({ length: 8 }, (_, index) => addDays(localDay(), index)).map((date, index) => {
    const isSunday = weekday(date) === 0;
    const slots = isSunday
      ? []
      : [10, 12, 14, 16, 18].map((hour) => {
          const slot: Slot = { date, start: `${hour}:00`, end: `${hour + 2}:00` };
          return {
            ...slot,
            available: now() < closingTime(slot) && (hour + index) % 7 !== 3,
            serviceCostFee: SERVICE_COST,
            deliveryFee: service === 'Collect' ? null : deliveryCostOf(slot),
            colorCode: isPeak(slot.start) ? PEAK_COLOR : QUIET_COLOR,
            minimumOrderValue: service === 'Collect' ? null : 40,
          };
        });
    return { date, slots };
  });
}

/**
 * What follows once an order is placed or cancelled: the basket that its reopening had put aside, or an empty one for
 * the same shop and point.
 */
export const nextBasket = ({ shop, point, carrier, parked }: Basket): Basket =>
  parked ?? { ...emptyBasket(), shop, point, carrier };
