import type { SearchRiloProductsQueryVariables } from '@/api/schema';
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
  const { preferredStoreID, isPlaceLoading } = useRiloPreferredStore();
  const ensign = useRiloEnsign();
  const isClosed = useRemoteConfig(isRiloInMaintenanceMode);
  const search = useProductPages({
    document: searchRiloProductsDocument,
    queryKey: RILO_KEYS.productSearch,
    variables: {
      ensignCountryCodes: [ensign],
      limit: DEFAULT_PAGE_SIZE,
      ...(preferredStoreID && { placeId: preferredStoreID }),
      ...variables,
      ...(sortOrder && { sortOrder }),
    } satisfies SearchRiloProductsQueryVariables,
    enabled: !isClosed && !isPlaceLoading,
  });
  return { ...search, isLoading: search.isLoading || isPlaceLoading };
}
