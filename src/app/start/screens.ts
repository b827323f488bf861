import { screens as identity } from '@/identity/screens';
import { type FeatureScreens, registerScreens } from '@/navigation/registry';
import { MainTabs } from '@/navigation/tabs/MainTabs';
import { BootScreen } from './BootScreen';

/**
 * Every feature's screens: import `screens` from its `screens.ts` and add it here.
 * `npm run screens` lists what is still to come.
 */
const start: FeatureScreens = {
  screens: { LOGGED_IN_BOOT_SCREEN: BootScreen, LOGGED_IN_APP_NAVIGATOR: MainTabs },
};

export const registerAllScreens = () => registerScreens([start, identity]);
