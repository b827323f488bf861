/*
 * Ties the route name to the guarded code screen, whose module is loaded through a dynamic import.
 */
import { lazyScreen } from '@/navigation/lazyScreen';
import type { FeatureScreens } from '@/navigation/registry';

export const screens: FeatureScreens = {
  screens: {
    HOME_YELTO_CODE_SCREEN: lazyScreen(() =>
      import('./screen/GuardedYeltoCodeScreen').then((file) => file.GuardedYeltoCodeScreen),
    ),
  },
};
