import { lazyScreen } from '@/navigation/lazyScreen';
import type { FeatureScreens } from '@/navigation/registry';

export const screens: FeatureScreens = {
  screens: {
    HOME_STORE_AND_STATION_FINDER: lazyScreen(() =>
      import('./finder/StoreAndStationFinderScreen').then(
        (file) => file.StoreAndStationFinderScreen,
      ),
    ),
    HOME_STORE_AND_STATION_FINDER_DETAIL: lazyScreen(() =>
      import('./finder/StoreAndStationFinderDetailScreen').then(
        (file) => file.StoreAndStationFinderDetailScreen,
      ),
    ),
    STORE_AND_STATION_FINDER_FILTER: lazyScreen(() =>
      import('./finder/StoreAndStationFinderFilterScreen').then(
        (file) => file.StoreAndStationFinderFilterScreen,
      ),
    ),
    STORE_AND_STATION_FINDER_FILTER_STORES: lazyScreen(() =>
      import('./finder/StoreAndStationFinderFilterStoresScreen').then(
        (file) => file.StoreAndStationFinderFilterStoresScreen,
      ),
    ),
  },
};
