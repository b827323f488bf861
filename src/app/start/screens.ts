import { screens as basket } from '@/features/ecommerce/basket/screens';
import { screens as orders } from '@/features/ecommerce/orders/screens';
import { screens as storefront } from '@/features/ecommerce/storefront/screens';
import { screens as toBasket } from '@/features/ecommerce/toBasket/screens';
import { screens as documents } from '@/features/documents/screens';
import { screens as favorites } from '@/features/favorites/screens';
import { screens as lists } from '@/features/lists/screens';
import { screens as mobility } from '@/features/mobility/screens';
import { screens as payment } from '@/features/payment/screens';
import { screens as privacy } from '@/features/privacy/screens';
import { screens as products } from '@/features/products/screens';
import { screens as recipes } from '@/features/recipes/screens';
import { screens as search } from '@/features/search/screens';
import { screens as shops } from '@/features/shops/screens';
import { screens as stores } from '@/features/stores/screens';
import { screens as support } from '@/features/support/screens';
import { screens as onboarding } from '@/features/onboarding/screens';
import { screens as home } from '@/features/home/screens';
import { screens as loyaltyCode } from '@/features/onboarding/loyaltyCode/screens';
import { screens as profile } from '@/features/profile/screens';
import { screens as identity } from '@/identity/screens';
import { showBrandTexts } from '@/i18n/engine';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { FeatureScreens } from '@/navigation/registry';
import { screens as webPages } from '@/navigation/screens';
import { BootScreen } from './BootScreen';
import { AuthFrame } from './gates';

/** The brands' texts come with the tabs, so that all screens behind them find theirs. */
const tabs = lazyScreen(async () => {
  const [{ GatedTabs }] = await Promise.all([import('./GatedTabs'), showBrandTexts()]);
  return GatedTabs;
});

const start: FeatureScreens = {
  screens: { LOGGED_IN_BOOT_SCREEN: BootScreen, LOGGED_IN_APP_NAVIGATOR: tabs },
  frames: { AuthNavigator: AuthFrame },
};

/**
 * Every feature's screens: import `screens` from its `screens.ts` and add it here. No two may name the same
 * route. `npm run screens` lists what is still to come.
 */
export const featureScreens: readonly FeatureScreens[] = [
  start,
  identity,
  webPages,
  home,
  loyaltyCode,
  onboarding,
  profile,
  privacy,
  payment,
  mobility,
  documents,
  support,
  stores,
  products,
  favorites,
  basket,
  lists,
  orders,
  toBasket,
  storefront,
  search,
  recipes,
  shops,
];
