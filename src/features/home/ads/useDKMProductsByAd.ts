/*
 * Queries the products for a set of commercial article numbers, with the preferred store's id
 * among the variables. The query is switched off while the main brand is in maintenance, and the
 * nodes are taken out of the answer for the caller.
 */
import { EnsignCountryCode } from '@/api/schema/enums';
import { mapAnswer } from '@/app/cache/answer';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { isDKMInMaintenanceMode } from '@/app/configuration/maintenanceModes';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import { DKM_KEYS, useDKMPreferredStore } from '@/features/stores';
import { getMediaBannerProductsDocument } from '../operations';

/**
 * Both go to the query unchanged; the ad screen asks for unavailable products too, since it offers
 * alternatives for those.
 */
type Options = { variables: { productIds: string[]; includeUnavailableProducts: boolean } };

/** What the main brand sells of the products that an advertisement names, at the prices of the customer's store. */
export function useDKMProductsByAd({ variables: asked }: Options) {
  const { preferredStoreID } = useDKMPreferredStore();
  const isClosed = useRemoteConfig(isDKMInMaintenanceMode);
  const { data, isLoading, isError, isRefetching, refetch } = useCreateQuery({
    document: getMediaBannerProductsDocument,
    queryKey: DKM_KEYS.mediaBannerProducts,
    variables: mapAnswer(preferredStoreID, (placeId) => ({
      commercialArticleNumbers: asked.productIds,
      includeUnavailableProducts: asked.includeUnavailableProducts,
      ensignCountryCode: EnsignCountryCode.HarvelBelgium,
      placeId,
    })),
    enabled: !isClosed,
  });
  return {
    products: data?.mediaBannerProducts?.nodes,
    isLoading,
    isError,
    isRefetching,
    refetch,
  };
}
