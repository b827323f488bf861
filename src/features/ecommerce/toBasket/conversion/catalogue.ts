import { PektoShopName } from '@/api/schema/enums';

const MAIN_BRAND = 'DKM';
const TERRAVI = 'TERV';

const BRANDS: Record<PektoShopName, string> = {
  [PektoShopName.Reduz]: MAIN_BRAND,
  [PektoShopName.Redaz]: MAIN_BRAND,
  [PektoShopName.Tervbe]: TERRAVI,
  [PektoShopName.Tervlu]: TERRAVI,
};

type CatalogueId = string | null | undefined;

/** The catalogue in which many products are looked up: the current one, unless the handover point doesn't serve its brand. */
export function getCatalogIdBasedOnAvailableShops(
  availableShops: readonly string[] | null | undefined,
  terraviCatalogId: CatalogueId,
  catalogId: CatalogueId,
  dkmCatalogId: CatalogueId,
  shopName: PektoShopName | null | undefined,
): CatalogueId {
  if (shopName && availableShops?.includes(BRANDS[shopName])) return catalogId;
  return availableShops?.includes(TERRAVI) ? terraviCatalogId : dkmCatalogId;
}
