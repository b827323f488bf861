/*
 * Reads the favourites that the web shop sells and converts them to its product type. Unlike the
 * store lists this is one request without further pages, and it depends on no store.
 */
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { isPektoInMaintenanceMode } from '@/app/configuration/maintenanceModes';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import { PektoYeltoBasicProduct } from '@/features/products';
import { getPektoFavoriteProductsDocument } from '../operations';
import { FAVORITES_KEYS } from './queryKeys';

type Options = {
  enabled?: boolean;
  collectionId?: string;
  terraviCatalogId?: string;
  dkmCatalogId?: string;
};

const NONE: never[] = [];

/** Favourites that the web shop sells, in the catalogues of the customer's basket. */
export function usePektoFavorites({ enabled = true, ...variables }: Options = {}) {
  const isOn = useFeatureFlag('pekto');
  const isInMaintenance = useRemoteConfig(isPektoInMaintenanceMode);
  // The remaining options go out unchanged as variables, so a new field in Options is sent to the
  // server too.
  const { data, refetch, isLoading, isLoadingError } = useCreateQuery({
    document: getPektoFavoriteProductsDocument,
    queryKey: FAVORITES_KEYS.pektoFavoriteProducts,
    variables,
    enabled: enabled && isOn && !isInMaintenance,
    // The converter is passed by reference: map calls it without this and adds the index, so it
    // must rely on neither.
    select: ({ pektoFavoriteProducts }) => ({
      favorites: (pektoFavoriteProducts?.nodes ?? [])
        .filter((node) => node !== null)
        .map(PektoYeltoBasicProduct.fromPektoFavoriteProduct),
      total: pektoFavoriteProducts?.pageInfo?.total ?? 0,
    }),
  });
  return {
    favorites: data?.favorites ?? NONE,
    total: data?.total ?? 0,
    refetch,
    isLoading,
    hasFailed: isLoadingError,
  };
}
