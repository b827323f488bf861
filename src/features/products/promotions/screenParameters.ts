/*
 * Adds the parameters of two promotion screens to the shared route types, so that navigating there
 * is type-checked.
 */
import type { FolderBanner } from './data/useDKMPromotionsFolderBanners';
import type { FilterType } from './filters/filterStore';

declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    DKM_AGGREGATED_PROMOTION_FOLDER_BANNER_DETAIL_SCREEN: { folderBanner: FolderBanner };
    DKM_AGGREGATED_PROMOTIONS_FILTER_SELECTION: { type: FilterType };
  }
}
