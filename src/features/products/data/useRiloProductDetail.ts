/*
 * Hands the second brand's ensign, preferred store and cache keys to `useStoreProductDetail` and
 * returns what that gives.
 */
import { isRiloInMaintenanceMode } from '@/app/configuration/maintenanceModes';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import { RILO_KEYS, useRiloEnsign, useRiloPreferredStore } from '@/features/stores';
import { useStoreProductDetail } from './useStoreProductDetail';

/** A product as the customer's store of the second brand sells it. */
export function useRiloProductDetail({
  technicalArticleNumber,
}: {
  technicalArticleNumber?: string | null;
}) {
  const isInMaintenance = useRemoteConfig(isRiloInMaintenanceMode);
  // The ensign is read from a hook, not fixed as for the main brand. Callers have no `enabled`
  // here: apart from the variables, only maintenance holds the request back.
  return useStoreProductDetail({
    technicalArticleNumber,
    ensignCountryCode: useRiloEnsign(),
    store: useRiloPreferredStore(),
    queryKey: RILO_KEYS.productDetail,
    enabled: !isInMaintenance,
  });
}
