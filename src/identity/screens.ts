import { lazyScreen } from '@/navigation/lazyScreen';
import type { FeatureScreens } from '@/navigation/registry';

const cookieSettings = lazyScreen(() =>
  import('./consent/CookieSettingsScreen').then((file) => file.CookieSettingsScreen),
);

export const screens: FeatureScreens = {
  screens: {
    COOKIE_SETTINGS: cookieSettings,
    PROFILE_PRIVACY_CONSENTS_APP_PREFERENCES: cookieSettings,
    MODAL_PROFILE_STEP_UP: lazyScreen(() =>
      import('./guards/StepUpModal').then((file) => file.StepUpModal),
    ),
  },
};
