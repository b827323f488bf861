import { lazyScreen } from '@/navigation/lazyScreen';
import type { FeatureScreens } from '@/navigation/registry';

export const screens: FeatureScreens = {
  screens: {
    MODAL_PROFILE_STEP_UP: lazyScreen(() =>
      import('./guards/StepUpModal').then((file) => file.StepUpModal),
    ),
  },
};
