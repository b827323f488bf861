import type { Basket, Line } from './baskets.ts';
import { discountLines, type Missed } from './discounts.ts';
import { findProduct, inPiecesAndKilos, priceOfEach, round, type Product } from './products.ts';
import {
  arePromotionsOver,
  ONLINE_PROMOTIONS,
  onlinePromotionOf,
  type OnlineType,
  type Promotion,
} from './promotions.ts';
import { LOWEST_SERVICE_COST, type Slot, tierOf } from './slots.ts';
import { brandsAt, isAvailableOnline, SHOPS } from './webShop.ts';

/** Pieces or kilograms that the customer pays for. */
function amountOf({ quantity, unit }: Line, product: Product): number {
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
  missed: Missed[];
};

export function priceLines(lines: readonly Line[], slot?: Slot | null): PricedLine[] {
  const priced = lines.flatMap((line): PricedLine[] => {
    const product = findProduct(line.product);
    if (!product) return [];
    const { pieces, kilos } = inPiecesAndKilos(product, line.quantity, line.unit);
    const unitPrice = line.agreedPrice ?? priceOfEach(product, product.price, pieces);
    const total = round(unitPrice * amountOf(line, product));
    return [
      { line, product, pieces, kilos, unitPrice, total, discount: 0, applied: [], missed: [] },
    ];
  });
  if (slot && arePromotionsOver(slot.date)) return priced;
  for (const [place, { amount, promotion, missed }] of discountLines(priced).entries()) {
    const member = priced[place]!;
    member.missed.push(...missed);
    if (promotion) apply(member, promotion, amount);
    const gift = onlinePromotionOf(member.product, 'FREE_PRODUCT');
    // The first piece only.
    if (gift && member.pieces >= 1) apply(member, gift, member.unitPrice);
  }
  return priced;
}

function apply(member: PricedLine, promotion: Promotion, wanted: number) {
  const discount = round(Math.min(wanted, member.total - member.discount));
  member.applied.push({ promotion, discount });
  member.discount = round(member.discount + discount);
}

/** True when the basket holds enough of what a waived cost asks for. */
const isWaived = (priced: readonly PricedLine[], type: OnlineType) =>
  ONLINE_PROMOTIONS.filter((promotion) => promotion.type === type).some(({ products, tiers }) => {
    const members = priced.filter(({ product }) => products.includes(product));
    return members.reduce((all, { pieces }) => all + pieces, 0) >= tiers[0]!.from;
  });

/** Codes that customers can try; both take something off. */
const CODES: Record<string, { type: 'SERVICECOST' | 'PRODUCT'; discount: number }> = {
  WELKOM: { type: 'SERVICECOST', discount: LOWEST_SERVICE_COST },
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

/** The shops whose products are in the basket, or that of an empty one. */
export const shopsIn = ({ lines, shop }: Pick<Basket, 'lines' | 'shop'>) => [
  ...new Set(lines.length > 0 ? lines.map((line) => line.shop ?? shop) : [shop]),
];

/** Not what has sold out since, or what the chosen point doesn't have. */
export function canBeHandedOver(line: Line, { point, shop }: Pick<Basket, 'point' | 'shop'>) {
  const product = findProduct(line.product);
  const { brand } = SHOPS[line.shop ?? shop ?? 'REDUZ'];
  return product !== undefined && isAvailableOnline(product) && brandsAt(point).includes(brand);
}

/**
 * Service and delivery cost only count once a time slot is reserved. What a code takes off stands beside the other
 * discounts, not in them: customers see it on a line of its own.
 */
export function sumUp(basket: Basket) {
  const { lines, slot, point, promotionCode } = basket;
  const priced = priceLines(lines, slot);
  const code = readCode(promotionCode);
  const products = round(priced.reduce((all, { total }) => all + total, 0));
  const discount = round(priced.reduce((all, line) => all + line.discount, 0));
  const serviceCost = slot ? round(tierOf(slot).service * shopsIn(basket).length) : 0;
  const serviceCostDiscount = isWaived(priced, 'FREE_SERVICE_COST') ? serviceCost : 0;
  const isDelivered = point !== null && point.service !== 'Collect';
  const deliveryCost = isDelivered ? (slot ? tierOf(slot).delivery : 0) : null;
  const deliveryCostDiscount = isWaived(priced, 'FREE_HOME_DELIVERY_COST') ? deliveryCost : 0;
  const reducible =
    code?.type === 'SERVICECOST' ? serviceCost - serviceCostDiscount : products - discount;
  const codeDiscount = round(Math.min(code?.discount ?? 0, reducible));
  return {
    priced,
    code: code && { ...code, discount: codeDiscount },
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
        (deliveryCostDiscount ?? 0) -
        codeDiscount,
    ),
  };
}
