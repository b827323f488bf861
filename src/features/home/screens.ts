import { lazyScreen } from '@/navigation/lazyScreen';
import type { FeatureScreens } from '@/navigation/registry';

export const screens: FeatureScreens = {
  screens: {
    HOME_SCREEN: lazyScreen(() => import('./screens/HomeScreen').then((file) => file.HomeScreen)),
  },
};
