/*
 * Turns a search and the customer's store into a paged query. The variables are built from the
 * preferred store's id through `whenKnown`, and the query is switched off while the brand is in
 * maintenance.
 */
import { whenKnown } from '@/app/cache/answer';
import { DEFAULT_PAGE_SIZE } from '@/app/configuration/appConstants';
import { isRiloInMaintenanceMode } from '@/app/configuration/maintenanceModes';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import { RILO_KEYS, useRiloEnsign, useRiloPreferredStore } from '@/features/stores';
import { searchRiloProductsDocument } from '../operations';
import type { ProductSearchVariables } from '../results/productSearchVariables';
import { useProductPages } from '../results/useProductPages';

/** Searches what the second brand sells, at the prices of the customer's store. */
export function useRiloInfiniteProductSearch({
  variables: { sortOrder, ...variables },
}: {
  variables: ProductSearchVariables;
}) {
  const { preferredStoreID } = useRiloPreferredStore();
  const ensign = useRiloEnsign();
  const isClosed = useRemoteConfig(isRiloInMaintenanceMode);
  // `sortOrder` is taken out of the variables and put back only if it has a value: Relevance has
  // null, so the request then has no such field. The caller's variables are spread after the fixed
  // ones and would win under the same name.
  return useProductPages({
    document: searchRiloProductsDocument,
    queryKey: RILO_KEYS.productSearch,
    variables: whenKnown(preferredStoreID, (placeId) => ({
      ensignCountryCodes: [ensign],
      limit: DEFAULT_PAGE_SIZE,
      placeId,
      ...variables,
      ...(sortOrder && { sortOrder }),
    })),
    enabled: !isClosed,
  });
}
