import { lazyScreen } from '@/navigation/lazyScreen';
import type { FeatureScreens } from '@/navigation/registry';

export const screens: FeatureScreens = {
  screens: {
    ENVIRONMENT_SELECTION: lazyScreen(() =>
      import('./environments/EnvironmentSelectionScreen').then(
        (file) => file.EnvironmentSelectionScreen,
      ),
    ),
  },
};
