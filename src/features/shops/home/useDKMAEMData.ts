/*
 * Runs one query for the editors' content and hands it out as banners, notifications and recipe
 * themes.
 */
import { isNotNullish } from '@/app/helpers/values';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { isDKMInMaintenanceMode } from '@/app/configuration/maintenanceModes';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import type { GetDkmAemDataQuery } from '@/api/schema';
import { DKM_KEYS } from '@/features/stores';
import { getDkmAemDataDocument } from '../operations';

/**
 * One shared empty array, so recipes that are absent keep the same identity between renders.
 */
const NOTHING: never[] = [];

/**
 * Drops null entries from each list. A list that is absent stays undefined and doesn't become
 * empty.
 */
const selectContent = ({ AEMData }: GetDkmAemDataQuery) => ({
  actionBanners: AEMData?.actionBanners?.filter(isNotNullish),
  notifications: AEMData?.notifications?.filter(isNotNullish),
  thematicRecipes: AEMData?.thematicRecipes?.filter(isNotNullish),
});

/** What editors tell the main brand's customers: news, banners and recipes by theme. */
export function useDKMAEMData() {
  // No request is made in maintenance mode: the query is then disabled.
  const isClosed = useRemoteConfig(isDKMInMaintenanceMode);
  const { data, isLoading, isLoadingError, refetch } = useCreateQuery({
    document: getDkmAemDataDocument,
    queryKey: DKM_KEYS.aemData,
    select: selectContent,
    enabled: !isClosed,
  });
  // Only the recipes fall back to an empty list; callers must handle undefined banners and
  // notifications.
  return {
    actionBanners: data?.actionBanners,
    notifications: data?.notifications,
    thematicRecipes: data?.thematicRecipes ?? NOTHING,
    isLoadingAEMData: isLoading,
    isError: isLoadingError,
    refetch,
  };
}
