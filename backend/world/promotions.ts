import { addDays, atLocal, DAY, localDay } from './localTime.ts';
import {
  bySales,
  everyNth,
  inPiecesAndKilos,
  PRODUCTS,
  secondPrice,
  type Product,
} from './products.ts';

/** A discount from a minimum on: in euro, pieces or kilograms. */
export type Tier = {
  from: number;
  unit: 'Amount' | 'Unit' | 'Weight';
  percentage?: number;
  amount?: number;
};

/** What only the web shop offers: a cost that is waived, or a product that comes with the order. */
export type OnlineType = 'FREE_SERVICE_COST' | 'FREE_HOME_DELIVERY_COST' | 'FREE_PRODUCT';

export type Promotion = {
  id: string;
  type: 'FLAT_DISCOUNT' | 'PERCENTUAL_DISCOUNT' | 'PROGRESSIVE_PERCENTUAL_DISCOUNT' | OnlineType;
  tiers: Tier[];
  products: Product[];
  isPersonal: boolean;
};

const OFFERS: Pick<Promotion, 'type' | 'tiers'>[] = [
  { type: 'PERCENTUAL_DISCOUNT', tiers: [{ from: 1, unit: 'Unit', percentage: 25 }] },
  { type: 'PERCENTUAL_DISCOUNT', tiers: [{ from: 2, unit: 'Unit', percentage: 50 }] },
  {
    type: 'PROGRESSIVE_PERCENTUAL_DISCOUNT',
    tiers: [
      { from: 2, unit: 'Unit', percentage: 15 },
      { from: 4, unit: 'Unit', percentage: 30 },
    ],
  },
  { type: 'FLAT_DISCOUNT', tiers: [{ from: 2, unit: 'Unit', amount: 1 }] },
  { type: 'FLAT_DISCOUNT', tiers: [{ from: 15, unit: 'Amount', amount: 3 }] },
];

/** Every third shelf has one for the products of a maker together; besides, some products have their own. */
const GROUP_PROMOTIONS = groupPromotions();
export const PROMOTIONS: readonly Promotion[] = [...GROUP_PROMOTIONS, ...singlePromotions()];

function groupPromotions(): Promotion[] {
  const shelves = [...Map.groupBy(PRODUCTS, ({ shelf }) => shelf).values()];
  return shelves.flatMap((products, place) => {
    if (place % 3 === 2) return [];
    const maker = place % 2 === 0 ? 'm' : 'h';
    const together = products.filter((product) => product.maker === maker);
    if (together.length < 2) return [];
    return [
      { id: `A${8200 + place}`, products: together, isPersonal: place % 6 === 0, ...offer(place) },
    ];
  });
}

function singlePromotions(): Promotion[] {
  return PRODUCTS.filter(
    (product) => everyNth(product, 13) || (product.pieceWeight && everyNth(product, 3)),
  ).map((product) => ({
    id: `P${5000 + product.index}`,
    products: [product],
    isPersonal: everyNth(product, 26),
    ...(product.pieceWeight
      ? {
          type: 'PERCENTUAL_DISCOUNT' as const,
          tiers: [{ from: 1, unit: 'Weight' as const, percentage: 20 }],
        }
      : ownOffer(product)),
  }));
}

/** Another one than its group has, or the same promotion would show twice. */
function ownOffer(product: Product) {
  const own = offer(product.index % 4);
  const isTaken = GROUP_PROMOTIONS.some(
    ({ products, tiers }) => tiers === own.tiers && products.includes(product),
  );
  return isTaken ? offer((product.index + 1) % 4) : own;
}

function offer(place: number) {
  return OFFERS[place % OFFERS.length]!;
}

const byProduct = Map.groupBy(
  PROMOTIONS.flatMap((promotion) => promotion.products.map((product) => ({ product, promotion }))),
  ({ product }) => product,
);

export const promotionsOf = (product: Product) =>
  (byProduct.get(product) ?? []).map(({ promotion }) => promotion);

const online = (id: string, type: OnlineType, from: number, shelf: string): Promotion => ({
  id,
  type,
  tiers: [{ from, unit: 'Unit', amount: 0 }],
  products: PRODUCTS.filter((product) => product.shelf.id === shelf && product.maker === 'm'),
  isPersonal: false,
});

export const ONLINE_PROMOTIONS: readonly Promotion[] = [
  online('S7001', 'FREE_SERVICE_COST', 2, '1961'),
  online('S7002', 'FREE_SERVICE_COST', 3, '1883'),
  online('D7003', 'FREE_HOME_DELIVERY_COST', 3, '1881'),
  online('G7004', 'FREE_PRODUCT', 1, '1862'),
];

export const onlinePromotionOf = (product: Product, type: OnlineType) =>
  ONLINE_PROMOTIONS.find(
    (promotion) => promotion.type === type && promotion.products.includes(product),
  );

export const findPromotion = (id: string) =>
  [...PROMOTIONS, ...ONLINE_PROMOTIONS].find((promotion) => promotion.id === id);

const SOME_WEDNESDAY = '2024-01-03';
const DAYS = 14;

/** Noon is on the same day all over Europe. */
const noonOf = (day: string) => atLocal(day, '12:00').toISOString();

/** Promotions run for two weeks, from a Wednesday to a Tuesday. */
export function promotionPeriod() {
  const today = localDay();
  const passed = Math.round((Date.parse(today) - Date.parse(SOME_WEDNESDAY)) / DAY) % DAYS;
  return { start: noonOf(addDays(today, -passed)), end: noonOf(addDays(today, DAYS - 1 - passed)) };
}

/** Those of the web shop: on any day there are time slots before their end, and later ones. */
const lastOnlineDay = () => addDays(localDay(), 5);

export const onlinePromotionPeriod = () => ({
  start: promotionPeriod().start,
  end: noonOf(lastOnlineDay()),
});

export const arePromotionsOver = (day: string) => day > lastOnlineDay();

/** How much of one product alone reaches a tier, and more of it does as well. */
export function minimumIn(product: Product, tier: Tier, price = product.price) {
  const { from, unit } = tier;
  const { pieces, kilos } =
    unit === 'Amount'
      ? inPiecesAndKilos(
          product,
          from / priceAtTier(product, from, price),
          product.pieceWeight ? 'Weight' : 'Piece',
        )
      : inPiecesAndKilos(product, from, unit === 'Weight' ? 'Weight' : 'Piece');
  // Rounded up, or it would not be enough.
  return { pieces: Math.ceil(pieces), kilos: Math.ceil(kilos * 100) / 100 };
}

/** Where many pieces cost less each, more of them are needed for the same sum. */
function priceAtTier(product: Product, sum: number, price: number): number {
  const second = secondPrice(product, price);
  return second && second.from * second.price < sum ? second.price : price;
}

export const isGroup = ({ products }: Promotion) => products.length > 1;

/** The best-selling product stands for its promotion. */
export const star = ({ products }: Promotion) => products.toSorted(bySales)[0]!;
