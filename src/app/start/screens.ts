import { screens as onboarding } from '@/features/onboarding/screens';
import { screens as support } from '@/features/support/screens';
import { screens as identity } from '@/identity/screens';
import { showBrandTexts } from '@/i18n/engine';
import { getNavigator } from '@/navigation/createNavigators';
import { lazyScreen } from '@/navigation/lazyScreen';
import { prefetchScreens } from '@/navigation/prefetch';
import { addScreens, type FeatureScreens } from '@/navigation/registry';
import { BootScreen } from './BootScreen';
import { AuthFrame } from './gates';

/** Fetched with the first stack that needs them. */
const bringCustomerScreens = async () => {
  const { customerScreens } = await import('./customerScreens');
  addScreens(customerScreens);
  prefetchScreens(['HOME_NAVIGATOR']);
};

const modals = lazyScreen(async () => {
  await bringCustomerScreens();
  return getNavigator('ModalNavigator');
});

/** The brands' texts come with the tabs, so that all screens behind them find theirs. */
const tabs = lazyScreen(async () => {
  const [{ GatedTabs }] = await Promise.all([
    import('./GatedTabs'),
    modals.preload(),
    showBrandTexts(),
  ]);
  return GatedTabs;
});

const start: FeatureScreens = {
  screens: {
    LOGGED_IN_BOOT_SCREEN: BootScreen,
    LOGGED_IN_APP_NAVIGATOR: tabs,
    MODAL_NAVIGATOR: modals,
    LOGGED_IN_FEATURE_SPLASH_SCREEN: lazyScreen(() =>
      import('@/features/privacy/splash/FeatureSplashScreen').then(
        (file) => file.FeatureSplashScreen,
      ),
    ),
  },
  frames: { AuthNavigator: AuthFrame },
};

/** What the start knows: the way to the sign-in, and the doors to all other screens. */
export const startScreens: readonly FeatureScreens[] = [start, identity, onboarding, support];
