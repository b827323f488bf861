import { PektoShopName } from '@/api/schema/enums';
import { type getShownContext, isTerraviShopSelected } from '@/features/ecommerce/basket';

const MAIN_BRAND = 'DKM';
const TERRAVI = 'TERV';

const BRANDS: Record<PektoShopName, string> = {
  [PektoShopName.Reduz]: MAIN_BRAND,
  [PektoShopName.Redaz]: MAIN_BRAND,
  [PektoShopName.Tervbe]: TERRAVI,
  [PektoShopName.Tervlu]: TERRAVI,
};

type CatalogueId = string | null | undefined;

/**
 * The catalogue of the shop that products come from, whichever the customer looks round in. What comes from none goes to
 * the chosen one.
 */
export function chooseCatalogue(
  context: ReturnType<typeof getShownContext>,
  shopName: PektoShopName | null | undefined,
): CatalogueId {
  const { availableShops, terraviCatalogId, catalogId, dkmCatalogId } = context ?? {};
  if (!shopName)
    return getCatalogIdBasedOnAvailableShops(
      availableShops,
      terraviCatalogId,
      catalogId,
      dkmCatalogId,
      context?.shopName,
    );
  return getCatalogIdBasedOnAvailableShops(
    // Before a point is chosen nothing is left out.
    availableShops ?? [BRANDS[shopName]],
    terraviCatalogId,
    isTerraviShopSelected(shopName) ? terraviCatalogId : dkmCatalogId,
    dkmCatalogId,
    shopName,
  );
}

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
