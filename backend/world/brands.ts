import { findPlace } from './places.ts';
import { everyNth, PRODUCTS, salesRank, type Product } from './products.ts';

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

/** Now and then a shelf is empty: one article in forty, another one in every store. */
export function isInStock(product: Product, placeId: string | null | undefined): boolean {
  const place = placeId ? findPlace(placeId) : undefined;
  return !place || !everyNth(product, 40, Number(place.branchId));
}

/** Small stores and stores in Luxembourg ask a little more. */
export function priceAt(product: Product, placeId: string | null | undefined): number {
  const place = placeId ? findPlace(placeId) : undefined;
  const factor = place?.storeType === 'Rilo' ? 1.06 : place?.city.country === 'LU' ? 1.03 : 1;
  return Math.round(product.price * factor * 100) / 100;
}
