/*
 * Fetches the leaflets for the promotions, unless the remote configuration says that maintenance
 * is on. The type of one leaflet is derived from the query, so it follows the schema.
 */
import type { GetDkmPromotionsFolderBannersQuery } from '@/api/schema';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { isDKMInMaintenanceMode } from '@/app/configuration/maintenanceModes';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import { DKM_KEYS } from '@/features/stores';
import { getDkmPromotionsFolderBannersDocument } from '../../operations';

/** A leaflet that editors have put together. */
export type FolderBanner = NonNullable<
  NonNullable<GetDkmPromotionsFolderBannersQuery['AEMData']>['folderBanners']
>[number];

export function useDKMPromotionsFolderBanners() {
  const isInMaintenance = useRemoteConfig(isDKMInMaintenanceMode);
  const { data, isLoading } = useCreateQuery({
    document: getDkmPromotionsFolderBannersDocument,
    queryKey: DKM_KEYS.promotionsFolderBanners,
    enabled: !isInMaintenance,
  });
  // There is no fallback list: folderBanners is undefined during maintenance without earlier data,
  // as it is before the first answer.
  return { folderBanners: data?.AEMData?.folderBanners, isLoading };
}
