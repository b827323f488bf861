import { DEPARTMENTS } from './assortment.ts';
import { findPlace, type Place } from './places.ts';
import { everyNth, friendlyPrice, PRODUCTS, salesRank, type Product } from './products.ts';

/** A store brand in a country, as the app names what it asks for. */
export type Ensign =
  | 'HarvelBelgium'
  | 'HarvelLuxembourg'
  | 'TerraviBelgium'
  | 'TerraviLuxembourg'
  | 'RiloBelgium'
  | 'RiloCompactBelgium';

const SELLS: Record<string, (product: Product) => boolean> = {
  Harvel: () => true,
  Terravi: ({ maker }) => maker === 'b',
  RiloBelgium: (product) => product.maker !== 's' && !everyNth(product, 4),
  RiloCompact: (product) => product.maker !== 's' && salesRank(product) < 180,
};

export const ENSIGNS: readonly Ensign[] = [
  'HarvelBelgium',
  'HarvelLuxembourg',
  'TerraviBelgium',
  'TerraviLuxembourg',
  'RiloBelgium',
  'RiloCompactBelgium',
];

export const sells = (ensign: Ensign, product: Product) =>
  Object.entries(SELLS).find(([start]) => ensign.startsWith(start))![1](product);

export const soldBy = (ensigns: readonly Ensign[]) =>
  PRODUCTS.filter(
    (product) => ensigns.length === 0 || ensigns.some((ensign) => sells(ensign, product)),
  );

/** Not what the brand doesn't sell. And now and then a shelf is empty: one article in forty, another in every store. */
export function isInStock(product: Product, placeId: string | null | undefined): boolean {
  const place = placeId ? findPlace(placeId) : undefined;
  if (!place) return true;
  const ensign = ENSIGNS.find((each) => each.startsWith(place.storeType));
  const isSold = !ensign || sells(ensign, product);
  return isSold && !everyNth(product, 40, Number(place.branchId));
}

/** Small stores and stores in Luxembourg ask a little more; Harvel goes along with its neighbours. */
export function priceAt(product: Product, placeId: string | null | undefined): number {
  const place = placeId ? findPlace(placeId) : undefined;
  return place ? friendlyPrice(product.price * priceFactor(place)) : product.price;
}

const NEIGHBOURS = [1, 0.92, 1, 1.05, 0.96];

function priceFactor({ storeType, city, branchId }: Place): number {
  if (storeType === 'Rilo') return 1.06;
  if (city.country === 'LU') return 1.03;
  return storeType === 'Harvel' ? NEIGHBOURS[Number(branchId) % NEIGHBOURS.length]! : 1;
}

/** All stores begin with fruit and vegetables; in every other one the customer then goes the other way round. */
const WALKS = [DEPARTMENTS, [DEPARTMENTS[0]!, ...DEPARTMENTS.slice(1).toReversed()]].map(
  (departments) =>
    new Map(
      departments
        .flatMap((department) => PRODUCTS.filter((product) => product.department === department))
        .map((product, index) => [product, index + 1]),
    ),
);

/** Place on the walk through the store, from 1 on. */
export function walkingOrder(product: Product, placeId: string | null | undefined): number {
  const place = placeId ? findPlace(placeId) : undefined;
  return WALKS[Number(place?.branchId ?? 0) % WALKS.length]!.get(product)!;
}
