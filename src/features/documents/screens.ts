import { lazyScreen } from '@/navigation/lazyScreen';
import type { FeatureScreens } from '@/navigation/registry';

export const screens: FeatureScreens = {
  screens: {
    PROFILE_DIGITAL_PREFERENCES: lazyScreen(() =>
      import('./digitalPreferences/DigitalPreferenceScreen').then(
        (file) => file.GuardedDigitalPreferencesScreen,
      ),
    ),
  },
};
