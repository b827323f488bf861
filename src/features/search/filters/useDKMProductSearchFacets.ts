/*
 * Asks for the facets and the total of a search, with a filter, in the customer's preferred store.
 * The store's ID goes into the variables together with the search, and the answer is flattened
 * into facets, bioFacet and total, next to the state of the query.
 */
import { keepPreviousData } from '@tanstack/react-query';
import { EnsignCountryCode } from '@/api/schema';
import { whenKnown } from '@/app/cache/answer';
import { APIError } from '@/app/cache/APIError';
import { getAnswerState } from '@/app/cache/getAnswerState';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { DEFAULT_PAGE_SIZE } from '@/app/configuration/appConstants';
import { isDKMInMaintenanceMode } from '@/app/configuration/maintenanceModes';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import { DKM_KEYS, useDKMPreferredStore } from '@/features/stores';
import { searchProductsFacetsDocument } from '../operations';
import type { ProductFilter } from '../state/productFilterSlice';
import { createValueFacets } from './facets';

/**
 * Spread whole into the query variables, and last, so a field added here is sent along and would
 * replace one of the same name before it.
 */
type Options = ProductFilter & { searchTerm: string; inActions?: boolean };

/** What a filter would leave of a search, and what the rest can be narrowed by. */
export function useDKMProductSearchFacets(search: Options) {
  const { preferredStoreID } = useDKMPreferredStore();
  const isClosed = useRemoteConfig(isDKMInMaintenanceMode);
  const query = useCreateQuery({
    document: searchProductsFacetsDocument,
    queryKey: DKM_KEYS.searchProductsFacets,
    variables: whenKnown(preferredStoreID, (placeId) => ({
      ensignCountryCodes: [EnsignCountryCode.HarvelBelgium],
      limit: DEFAULT_PAGE_SIZE,
      placeId,
      ...search,
    })),
    enabled: !isClosed,
    // The rows stay where they are while the next answer is on its way.
    placeholderData: keepPreviousData,
    meta: { error: new APIError() },
  });
  // Without data, or with a null productSearch, both are undefined: facets becomes [] and total 0.
  // A total of 0 therefore means that nothing was found only when the query is neither loading nor
  // failed.
  const { facets, pageInfo } = query.data?.productSearch ?? {};
  return {
    ...getAnswerState(query),
    facets: createValueFacets(facets),
    bioFacet: facets?.isBio,
    total: pageInfo?.total ?? 0,
  };
}
