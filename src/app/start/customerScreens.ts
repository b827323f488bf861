import { screens as documents } from '@/features/documents/screens';
import { screens as basket } from '@/features/ecommerce/basket/screens';
import { screens as orders } from '@/features/ecommerce/orders/screens';
import { screens as storefront } from '@/features/ecommerce/storefront/screens';
import { screens as toBasket } from '@/features/ecommerce/toBasket/screens';
import { screens as favorites } from '@/features/favorites/screens';
import { screens as home } from '@/features/home/screens';
import { screens as lists } from '@/features/lists/screens';
import { screens as mobility } from '@/features/mobility/screens';
import { screens as loyaltyCode } from '@/features/onboarding/loyaltyCode/screens';
import { screens as payment } from '@/features/payment/screens';
import { screens as privacy } from '@/features/privacy/screens';
import { screens as products } from '@/features/products/screens';
import { screens as profile } from '@/features/profile/screens';
import { screens as recipes } from '@/features/recipes/screens';
import { screens as search } from '@/features/search/screens';
import { screens as shops } from '@/features/shops/screens';
import { screens as stores } from '@/features/stores/screens';
import { screens as webPages } from '@/navigation/screens';
import type { FeatureScreens } from '@/navigation/registry';

/**
 * All screens behind the sign-in: import `screens` from a feature's `screens.ts` and add it here. No two features may
 * name the same route.
 */
export const customerScreens: readonly FeatureScreens[] = [
  webPages,
  home,
  loyaltyCode,
  profile,
  privacy,
  payment,
  mobility,
  documents,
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
