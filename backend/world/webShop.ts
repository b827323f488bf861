import { sells, type Ensign } from './brands.ts';
import { findPoint } from './places.ts';
import { everyNth, findProduct, PRODUCTS, type Product } from './products.ts';

/** The shops of the web shop: the main and the organic brand, in Belgium and Luxembourg. */
export type ShopName = 'REDUZ' | 'REDAZ' | 'TERVBE' | 'TERVLU';

type Shop = { catalogId: string; ensign: Ensign; brand: 'DKM' | 'TERV'; country: 'BE' | 'LU' };

export const SHOPS: Record<ShopName, Shop> = {
  REDUZ: { catalogId: '21001', ensign: 'HarvelBelgium', brand: 'DKM', country: 'BE' },
  REDAZ: { catalogId: '21002', ensign: 'HarvelLuxembourg', brand: 'DKM', country: 'LU' },
  TERVBE: { catalogId: '21003', ensign: 'TerraviBelgium', brand: 'TERV', country: 'BE' },
  TERVLU: { catalogId: '21004', ensign: 'TerraviLuxembourg', brand: 'TERV', country: 'LU' },
};

const SHOP_NAMES = Object.keys(SHOPS) as ShopName[];

export const shopOfCatalog = (catalogId: string): ShopName =>
  SHOP_NAMES.find((name) => SHOPS[name].catalogId === catalogId) ?? 'REDUZ';

/** The web shop has ids of its own for the same articles. */
export const webId = ({ technicalNumber }: Product) => `7${technicalNumber}`;
export const findByWebId = (id: string) =>
  id.startsWith('7') ? findProduct(id.slice(1)) : undefined;

/** The low-price brand is for the stores alone. */
export const isSoldOnline = ({ maker }: Product) => maker !== 's';

/** Without a catalogue, that of the main brand. */
export const webProducts = (catalogId: string) => {
  const { ensign } = SHOPS[shopOfCatalog(catalogId)];
  return PRODUCTS.filter((product) => isSoldOnline(product) && sells(ensign, product));
};

export const isAvailableOnline = (product: Product) => !everyNth(product, 43, 8);

type Brand = Shop['brand'];

/** What can be fetched at a point; whatever is brought home comes from both brands. */
export function brandsAt(point: { id: string; service: string } | null): Brand[] {
  const place = point?.service === 'Collect' ? findPoint(point.id) : undefined;
  if (!place) return ['DKM', 'TERV'];
  const partners = place.sellingPartners.map((name) => SHOPS[name.toUpperCase() as ShopName].brand);
  return [...new Set(partners)];
}
