import { lazyScreen } from '@/navigation/lazyScreen';
import type { FeatureScreens } from '@/navigation/registry';

export const screens: FeatureScreens = {
  screens: {
    PROFILE_DETAIL: lazyScreen(() =>
      import('./screens/ProfileScreen').then((file) => file.ProfileScreen),
    ),
  },
};
