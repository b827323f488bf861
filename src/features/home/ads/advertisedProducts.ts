import { appLinks } from '@/navigation/links/appLinks';
import {
  DKM_PRODUCTS_BY_AD_PATH,
  PEKTO_PRODUCTS_BY_AD_PATH,
} from '@/navigation/links/paths/adLinks';
import { TRANSVERSAL_PRODUCTS_BY_AD_PATH } from '@/navigation/links/paths/mediaSellingLink';

export type AdBrand = 'dkm' | 'pekto';

const PATHS: Record<AdBrand, string> = {
  dkm: DKM_PRODUCTS_BY_AD_PATH,
  pekto: PEKTO_PRODUCTS_BY_AD_PATH,
};

/** Such a link names products, and leaves open in which shop. */
export const leadsToProducts = (link: string) => link.includes(TRANSVERSAL_PRODUCTS_BY_AD_PATH);

/** The same products in one of the shops; nothing for a link that names none. */
export function getProductsLink(link: string, brand: AdBrand): string | undefined {
  const parameters = new URLSearchParams(link.split('?')[1] ?? '');
  return [...parameters].length > 0 ? `${appLinks.deep(PATHS[brand])}?${parameters}` : undefined;
}

/** "29522,29688" → the two numbers; none for a link without them. */
export const splitProductIds = (productIds: string | undefined): string[] =>
  productIds ? productIds.split(',') : [];
