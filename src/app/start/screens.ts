import { screens as onboarding } from '@/features/onboarding/screens';
import { screens as home } from '@/features/home/screens';
import { screens as loyaltyCode } from '@/features/onboarding/loyaltyCode/screens';
import { screens as profile } from '@/features/profile/screens';
import { screens as identity } from '@/identity/screens';
import type { FeatureScreens } from '@/navigation/registry';
import { screens as webPages } from '@/navigation/screens';
import { BootScreen } from './BootScreen';
import { AuthFrame, GatedTabs } from './gates';

const start: FeatureScreens = {
  screens: { LOGGED_IN_BOOT_SCREEN: BootScreen, LOGGED_IN_APP_NAVIGATOR: GatedTabs },
  frames: { AuthNavigator: AuthFrame },
};

/**
 * Every feature's screens: import `screens` from its `screens.ts` and add it here. Where two name the same route,
 * the first one shows. `npm run screens` lists what is still to come.
 */
export const featureScreens: readonly FeatureScreens[] = [
  start,
  identity,
  webPages,
  home,
  loyaltyCode,
  onboarding,
  profile,
];
