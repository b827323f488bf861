import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { isDKMInMaintenanceMode } from '@/app/configuration/maintenanceModes';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import { DKM_KEYS } from '@/features/stores';
import { getDkmAemDataDocument } from '../operations';

/** What editors tell the main brand's customers: news, banners and recipes by theme. */
export function useDKMAEMData() {
  const isClosed = useRemoteConfig(isDKMInMaintenanceMode);
  const { data, isLoading } = useCreateQuery({
    document: getDkmAemDataDocument,
    queryKey: DKM_KEYS.aemData,
    enabled: !isClosed,
  });
  const { actionBanners, notifications, thematicRecipes } = data?.AEMData ?? {};
  return { isLoadingAEMData: isLoading, actionBanners, notifications, thematicRecipes };
}
