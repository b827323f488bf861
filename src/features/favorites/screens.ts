/*
 * Registers the screens and the frame of the favourites, each loaded only through its own import.
 */
import type { ComponentProps } from 'react';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { FeatureScreens, Frame } from '@/navigation/registry';

/**
 * Merges into the app-wide parameter types. The undefined allows opening the detail screen without
 * parameters; without an `id` it isn't tied to one collection.
 */
declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    FAVORITES_DETAIL_SCREEN:
      | { shop?: string; id?: string; name?: string; trackingName?: string }
      | undefined;
  }
}

export const screens: FeatureScreens = {
  screens: {
    FAVORITES_OVERVIEW_SCREEN: lazyScreen(() =>
      import('./overview/FavoritesOverviewScreen').then((file) => file.FavoritesOverviewScreen),
    ),
    FAVORITES_DETAIL_SCREEN: lazyScreen(() =>
      import('./detail/FavoritesDetailScreen').then((file) => file.FavoritesDetailScreen),
    ),
  },
  frames: {
    FavoritesNavigator: lazyScreen<ComponentProps<Frame>>(() =>
      import('./FavoritesFrame').then((file) => file.FavoritesFrame),
    ),
  },
};
