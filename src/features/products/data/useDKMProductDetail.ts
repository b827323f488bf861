/*
 * Fills in the brand's country code, preferred store and cache keys for `useStoreProductDetail`,
 * which does the fetching, and passes its result on unchanged.
 */
import { EnsignCountryCode } from '@/api/schema/enums';
import { isDKMInMaintenanceMode } from '@/app/configuration/maintenanceModes';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import { DKM_KEYS, useDKMPreferredStore } from '@/features/stores';
import { useStoreProductDetail } from './useStoreProductDetail';

type Wanted = { technicalArticleNumber?: string | null; enabled?: boolean };

/** A product as the customer's main-brand store sells it. */
export function useDKMProductDetail({ technicalArticleNumber, enabled = true }: Wanted) {
  const isInMaintenance = useRemoteConfig(isDKMInMaintenanceMode);
  // The caller can hold the request back but can't force it: during maintenance it stays off even
  // with `enabled` set to true.
  return useStoreProductDetail({
    technicalArticleNumber,
    ensignCountryCode: EnsignCountryCode.HarvelBelgium,
    store: useDKMPreferredStore(),
    queryKey: DKM_KEYS.productDetail,
    enabled: enabled && !isInMaintenance,
  });
}
