import { EnsignCountryCode } from '@/api/schema';
import { whenKnown } from '@/app/cache/answer';
import { isDKMInMaintenanceMode } from '@/app/configuration/maintenanceModes';
import { DEFAULT_PAGE_SIZE } from '@/app/configuration/appConstants';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import { DKM_KEYS, useDKMPreferredStore } from '@/features/stores';
import { searchProductsDocument } from '../operations';
import type { ProductSearchVariables } from './productSearchVariables';
import { useProductPages } from './useProductPages';
import { type SearchTracking, useTrackProductSearch } from './useTrackProductSearch';

type DKMInfiniteProductSearch = { variables: ProductSearchVariables; tracking: SearchTracking };

/** Searches what the main brand sells, at the prices of the customer's store. */
export function useDKMInfiniteProductSearch({
  variables: { sortOrder, ...variables },
  tracking,
}: DKMInfiniteProductSearch) {
  const { preferredStoreID } = useDKMPreferredStore();
  const isClosed = useRemoteConfig(isDKMInMaintenanceMode);
  const { pages, ...search } = useProductPages({
    document: searchProductsDocument,
    queryKey: DKM_KEYS.productSearch,
    variables: whenKnown(preferredStoreID, (placeId) => ({
      ensignCountryCodes: [EnsignCountryCode.HarvelBelgium],
      limit: DEFAULT_PAGE_SIZE,
      placeId,
      ...variables,
      ...(sortOrder && { sortOrder }),
    })),
    enabled: !isClosed,
  });
  const { filter, searchTerm } = variables;
  useTrackProductSearch({
    searchTerm,
    total: search.total,
    pages,
    tracking,
    // Sorted and narrowed searches say nothing about what customers look for.
    enabled: !sortOrder && filter !== undefined && Object.keys(filter).length === 0,
  });
  return search;
}
