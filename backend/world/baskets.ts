import { randomUUID } from 'node:crypto';
import { now } from '../control/state.ts';
import { hasHistory } from './customers.ts';
import { addDays, atLocal, localDay, weekday } from './localTime.ts';
import {
  everyNth,
  findProduct,
  inPiecesAndKilos,
  priceOfEach,
  round,
  salesRank,
  type Product,
} from './products.ts';
import {
  discountOf,
  ONLINE_PROMOTIONS,
  promotionsOf,
  type OnlineType,
  type Promotion,
} from './promotions.ts';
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

export const baskets = saved<Basket>('basket', (sub) =>
  hasHistory(sub)
    ? {
        ...emptyBasket(),
        orderId: '40100200',
        shop: 'REDUZ',
        point: { id: '52001', service: 'Collect', address: null },
        lines: webProducts('')
          .filter((product) => salesRank(product) < 22)
          .map((product, index) => makeLine(product, 1 + (index % 3))),
      }
    : emptyBasket(),
);

const makeOrder = (orderId: string, days: number, turn: number): Order => ({
  ...emptyBasket(),
  orderId,
  shop: 'REDUZ',
  point: { id: '52001', service: 'Collect', address: null },
  slot: { date: addDays(localDay(), days), start: '16:00', end: '18:00' },
  lines: webProducts('')
    .filter((product) => everyNth(product, 30, turn))
    .slice(0, 11)
    .map((product, index) => makeLine(product, 1 + (index % 2))),
  placedAt: atLocal(addDays(localDay(), days - 3), '20:12').toISOString(),
  comment: null,
  phoneNumber: '+32 470120001',
});

export const orders = saved<Order[]>('orders', (sub) => {
  if (!hasHistory(sub)) return [];
  return [
    makeOrder('40100118', 3, 4),
    makeOrder('40100097', 0, 9),
    makeOrder('40100051', -12, 17),
    makeOrder('40100012', -33, 21),
  ];
});

/** Pieces or kilograms that the customer pays for. */
export function amountOf({ quantity, unit }: Line, product: Product): number {
  const { pieces, kilos } = inPiecesAndKilos(product, quantity, unit);
  return product.pieceWeight ? kilos : pieces;
}

export type PricedLine = {
  line: Line;
  product: Product;
  pieces: number;
  kilos: number;
  unitPrice: number;
  total: number;
  discount: number;
  applied: { promotion: Promotion; discount: number }[];
  /** Promotions for which there is too little in the basket. */
  missed: Promotion[];
};

/** Prices each line; a promotion for several products counts them together and shares its discount out. */
export function priceLines(lines: readonly Line[]): PricedLine[] {
  const priced = lines.flatMap((line): PricedLine[] => {
    const product = findProduct(line.product);
    if (!product) return [];
    const { pieces, kilos } = inPiecesAndKilos(product, line.quantity, line.unit);
    const unitPrice = priceOfEach(product, product.price, pieces);
    const total = round(unitPrice * amountOf(line, product));
    return [
      { line, product, pieces, kilos, unitPrice, total, discount: 0, applied: [], missed: [] },
    ];
  });
  const promotions = new Set(priced.flatMap(({ product }) => promotionsOf(product)));
  for (const promotion of promotions) {
    const members = priced.filter(({ product }) => promotion.products.includes(product));
    const sum = (field: 'pieces' | 'kilos' | 'total') =>
      members.reduce((all, member) => all + member[field], 0);
    const total = sum('total');
    const discount = discountOf(promotion, sum('pieces'), total, sum('kilos'));
    for (const member of members) {
      if (discount === 0) {
        member.missed.push(promotion);
        continue;
      }
      const share = round((discount * member.total) / total);
      member.applied.push({ promotion, discount: share });
      member.discount = round(Math.min(member.total, member.discount + share));
    }
  }
  return priced;
}

/** True when the basket holds enough of what a waived cost asks for. */
const isWaived = (priced: readonly PricedLine[], type: OnlineType) =>
  ONLINE_PROMOTIONS.filter((promotion) => promotion.type === type).some(({ products, tiers }) => {
    const members = priced.filter(({ product }) => products.includes(product));
    return members.reduce((all, { line }) => all + line.quantity, 0) >= tiers[0]!.from;
  });

const SERVICE_COST = 4.95;
const DELIVERY_COST = 7.95;
/** Codes that customers can try; both take something off. */
const CODES: Record<string, { type: 'SERVICECOST' | 'PRODUCT'; discount: number }> = {
  WELKOM: { type: 'SERVICECOST', discount: SERVICE_COST },
  YELTO5: { type: 'PRODUCT', discount: 5 },
};

function readCode(code: string | null) {
  if (code === null) return null;
  const key = code.trim().toUpperCase();
  const known = Object.hasOwn(CODES, key) ? CODES[key] : undefined;
  return {
    code,
    isValid: known !== undefined,
    type: known?.type ?? 'PRODUCT',
    discount: known?.discount ?? 0,
  };
}

/** Service and delivery cost only count once a time slot is reserved. */
export function sumUp({ lines, slot, point, promotionCode }: Basket) {
  const priced = priceLines(lines);
  const code = readCode(promotionCode);
  const products = round(priced.reduce((all, { total }) => all + total, 0));
  const codeDiscount =
    code?.type === 'PRODUCT' && products > 0 ? Math.min(code.discount, products) : 0;
  const discount = round(priced.reduce((all, line) => all + line.discount, 0) + codeDiscount);
  const serviceCost = slot ? SERVICE_COST : 0;
  const isServiceFree = code?.type === 'SERVICECOST' || isWaived(priced, 'FREE_SERVICE_COST');
  const serviceCostDiscount = isServiceFree ? serviceCost : 0;
  const isDelivered = point !== null && point.service !== 'Collect';
  const deliveryCost = isDelivered ? (slot ? DELIVERY_COST : 0) : null;
  const deliveryCostDiscount = isWaived(priced, 'FREE_HOME_DELIVERY_COST') ? deliveryCost : 0;
  return {
    priced,
    code,
    totalPriceWithoutDiscounts: products,
    totalDiscount: discount === 0 ? 0 : -discount,
    serviceCost,
    serviceCostDiscount,
    deliveryCost,
    deliveryCostDiscount: isDelivered ? deliveryCostDiscount : null,
    totalPrice: round(
      products -
        discount +
        serviceCost -
        serviceCostDiscount +
        (deliveryCost ?? 0) -
        (deliveryCostDiscount ?? 0),
    ),
  };
}

/** An order can be placed and changed until ten in the evening before its time slot. */
export const closingTime = ({ date }: Slot) => atLocal(addDays(date, -1), '22:00');

export function orderStatus({ slot }: Order) {
  if (!slot) return 'IsPending';
  const at = now();
  if (at < closingTime(slot)) return 'IsAmendable';
  if (at < atLocal(slot.date, '08:00')) return 'IsBeingPrepared';
  return at < atLocal(slot.date, '23:00') ? 'IsReadyForCollection' : 'IsCollected';
}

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
          const isPeak = hour >= 16;
          return {
            ...slot,
            available: now() < closingTime(slot) && (hour + index) % 7 !== 3,
            serviceCostFee: SERVICE_COST,
            deliveryFee: service === 'Collect' ? null : isPeak ? DELIVERY_COST + 2 : DELIVERY_COST,
            colorCode: isPeak ? PEAK_COLOR : QUIET_COLOR,
            minimumOrderValue: service === 'Collect' ? null : 40,
          };
        });
    return { date, slots };
  });
}

/** After an order is placed, the next basket begins in the same shop with the same point. */
export const nextBasket = ({ shop, point, carrier }: Basket): Basket => ({
  ...emptyBasket(),
  shop,
  point,
  carrier,
});
