import { appCountrySlice, type AppCountrySlice } from '@/app/country/appCountrySlice';
import { appLanguageSlice, type AppLanguageSlice } from '@/app/language/appLanguageSlice';
import { apiSlice, type ApiSlice } from '@/app/server/apiSlice';
import {
  pektoBasketSlice,
  type PektoBasketSlice,
} from '@/features/ecommerce/basket/state/pektoBasketSlice';
import {
  pektoCheckoutSlice,
  type PektoCheckoutSlice,
} from '@/features/ecommerce/orders/state/pektoCheckoutSlice';
import {
  pektoOrderManagementSlice,
  type PektoOrderManagementSlice,
} from '@/features/ecommerce/orders/state/pektoOrderManagementSlice';
import { pektoSlice, type PektoSlice } from '@/features/ecommerce/orders/state/pektoSlice';
import {
  pektoStoriesSlice,
  type PektoStoriesSlice,
} from '@/features/ecommerce/storefront/state/pektoStoriesSlice';
import {
  pektoWelcomeCarouselSlice,
  type PektoWelcomeCarouselSlice,
} from '@/features/ecommerce/storefront/state/pektoWelcomeCarouselSlice';
import { favoritesSlice, type FavoritesSlice } from '@/features/favorites/state/favoritesSlice';
import {
  shoppingListsSlice,
  type ShoppingListsSlice,
} from '@/features/lists/state/shoppingListsSlice';
import { gdprSlice, type GdprSlice } from '@/features/onboarding/state/gdprSlice';
import {
  paymentRequestSlice,
  type PaymentRequestSlice,
} from '@/features/payment/state/paymentRequestSlice';
import { seamlessPaySlice, type SeamlessPaySlice } from '@/features/payment/state/seamlessPaySlice';
import { notificareSlice, type NotificareSlice } from '@/features/privacy/state/notificareSlice';
import {
  productFilterSlice,
  type ProductFilterSlice,
} from '@/features/search/state/productFilterSlice';
import {
  productSearchSlice,
  type ProductSearchSlice,
} from '@/features/search/state/productSearchSlice';
import { DKMSlice } from '@/features/stores/state/DKMSlice';
import { riloSlice, type RiloSlice } from '@/features/stores/state/riloSlice';
import { analyticsSlice, type AnalyticsSlice } from '@/identity/analytics/analyticsSlice';
import { consentsSlice, type ConsentsSlice } from '@/identity/consent/consentsSlice';
import { appLinkSlice, type AppLinkSlice } from '@/navigation/links/appLinkSlice';
import type { SetState } from './slice';
import { debugSlice, type DebugSlice } from './slices/debugSlice';
import { errorSlice, type ErrorSlice } from './slices/errorSlice';
import { UISlice } from './slices/UISlice';

export type AppState = ApiSlice &
  AppCountrySlice &
  AnalyticsSlice &
  AppLanguageSlice &
  DebugSlice &
  UISlice &
  ConsentsSlice &
  ErrorSlice &
  DKMSlice &
  RiloSlice &
  GdprSlice &
  PektoBasketSlice &
  PektoCheckoutSlice &
  PektoSlice &
  SeamlessPaySlice &
  PektoOrderManagementSlice &
  PektoStoriesSlice &
  PektoWelcomeCarouselSlice &
  PaymentRequestSlice &
  FavoritesSlice &
  NotificareSlice &
  ProductFilterSlice &
  ProductSearchSlice &
  ShoppingListsSlice &
  AppLinkSlice;

/** One flat record: where two slices use the same name, the later one's value stands. */
export const createAppState = (set: SetState<AppState>, get: () => AppState): AppState => ({
  ...apiSlice(set, get),
  ...appCountrySlice(set, get),
  ...analyticsSlice(set, get),
  ...appLanguageSlice(set, get),
  ...debugSlice(set, get),
  ...UISlice(set, get),
  ...consentsSlice(set, get),
  ...errorSlice(set, get),
  ...DKMSlice(set, get),
  ...riloSlice(set, get),
  ...gdprSlice(set, get),
  ...pektoBasketSlice(set, get),
  ...pektoCheckoutSlice(set, get),
  ...pektoSlice(set, get),
  ...seamlessPaySlice(set, get),
  ...pektoOrderManagementSlice(set, get),
  ...pektoStoriesSlice(set, get),
  ...pektoWelcomeCarouselSlice(set, get),
  ...paymentRequestSlice(set, get),
  ...favoritesSlice(set, get),
  ...notificareSlice(set, get),
  ...productFilterSlice(set, get),
  ...productSearchSlice(set, get),
  ...shoppingListsSlice(set, get),
  ...appLinkSlice(set, get),
});
