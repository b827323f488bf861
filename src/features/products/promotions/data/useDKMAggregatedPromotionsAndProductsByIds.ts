/*
 * Looks up a given list of ids for the preferred store, unavailable products included, and passes
 * the answer on with its loading and error state. An empty list of ids disables the query.
 */
import { EnsignCountryCode } from '@/api/schema/enums';
import { whenKnown } from '@/app/cache/answer';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { useDKMPreferredStore } from '@/features/stores';
import { getAggregatedPromotionsAndProductsByIdsDocument } from '../../operations';
import { DKM_PROMOS_KEYS } from './queryKeys';

/** Promotions and products of the customer's store, in the order of their ids. */
export function useDKMAggregatedPromotionsAndProductsByIds(ids: string[]) {
  const { preferredStoreID } = useDKMPreferredStore();
  const { data, isLoading, isError, refetch } = useCreateQuery({
    document: getAggregatedPromotionsAndProductsByIdsDocument,
    queryKey: DKM_PROMOS_KEYS.aggregatedPromotionsAndProductsByIds,
    variables: whenKnown(preferredStoreID, (placeId) => ({
      ids,
      ensignCountryCode: EnsignCountryCode.HarvelBelgium,
      placeId,
      includeUnavailableProducts: true,
    })),
    enabled: ids.length > 0,
  });
  // No empty list stands in for a lacking answer: FolderContent tells undefined, not answered,
  // from [], nothing found.
  return { data: data?.aggregatedPromotionsAndProductsByIdsV2, isLoading, isError, refetch };
}
