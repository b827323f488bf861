/*
 * Registers the screens of the web shop's orders with the navigation and declares which parameters
 * some of them take. Nearly every screen and frame is wrapped in lazyScreen with an import that
 * runs when its loader is called, so this module stays light; the checkout's own list is imported
 * directly and spread in. The frames decide what surrounds a stack: PektoNavigator gets the one
 * with the account guard, the others the modal one.
 */
import type { ComponentProps } from 'react';
import type { ShopNameType } from '@/api/schema/enums';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { FeatureScreens, Frame } from '@/navigation/registry';
import type { ListedPlace } from '@/features/stores';
import { checkoutScreens } from './checkout/screens';
import type { ExpiredPromotions, UnavailableForPoint } from './handover/refusals';

/**
 * Merges into the interface that the navigation declares, next to what other features add.
 * Declaring the same screen again with another type doesn't compile.
 */
declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    /** Points that hand over for these shops only. */
    PEKTO_SELECT_HANDOVER_POINT_SCREEN: { sellingPartnerFilter?: ShopNameType[] } | undefined;
    /**
     * The undefined lets the screen be opened without parameters, so it has to cope with none at
     * all.
     */
    PEKTO_SELECT_HANDOVER_WINDOW_SCREEN:
      | {
          scrollToTimeSlots?: boolean;
          /** The checkout goes on once a time is reserved. */
          isCheckoutFlowActive?: boolean;
          /** Both for an order that is being changed. */
          selectedHandoverPointId?: string;
          selectedHandoverPointName?: string;
        }
      | undefined;
    PEKTO_UNAVAILABLE_PRODUCTS_FOR_HOP_SCREEN: UnavailableForPoint;
    /**
     * Carries isCheckoutFlowActive along, so that the checkout isn't forgotten on the detour past
     * the products.
     */
    PEKTO_UNAVAILABLE_PRODUCTS_FOR_HOW_SCREEN: ExpiredPromotions & {
      isCheckoutFlowActive?: boolean;
    };
    PEKTO_UNAVAILABLE_PRODUCTS_FOR_BASKET_SCREEN: { productIds: string[] };
    /**
     * Five fields of a place are enough, so a caller needn't have a complete ListedPlace.
     */
    PEKTO_ONBOARDING_RESULT_SCREEN: {
      place: Pick<ListedPlace, 'placeId' | 'branchId' | 'commercialName' | 'address' | 'isActive'>;
    };
  }
}

/**
 * Several screens share this module, as with the two loaders below. They are functions so that
 * nothing loads before the first call, and repeated imports give the same module.
 */
const unavailable = () => import('./unavailable/screens');
const frames = () => import('./shop/PektoFrames');
const onboarding = () => import('./onboarding/screens');

/**
 * The spread comes first, so a screen below with the same name would replace the checkout's.
 * PEKTO_ORDER_DETAIL_SCREEN is there twice on purpose: under `within`, the checkout's stack shows
 * PektoPlacedOrderScreen for it.
 */
export const screens: FeatureScreens = {
  screens: {
    ...checkoutScreens,
    PEKTO_ORDER_HISTORY_OVERVIEW_SCREEN: lazyScreen(() =>
      import('./history/PektoOrderHistoryOverviewScreen').then(
        (file) => file.PektoOrderHistoryOverviewScreen,
      ),
    ),
    PEKTO_ORDER_DETAIL_SCREEN: lazyScreen(() =>
      import('./detail/PektoOrderDetailScreen').then((file) => file.PektoOrderDetailScreen),
    ),
    PEKTO_UNAVAILABLE_PRODUCTS_FOR_BASKET_SCREEN: lazyScreen(() =>
      unavailable().then((file) => file.PektoUnavailableProductsForBasketScreen),
    ),
    PEKTO_UNAVAILABLE_PRODUCTS_FOR_HOP_SCREEN: lazyScreen(() =>
      unavailable().then((file) => file.PektoUnavailableProductsForHOPScreen),
    ),
    PEKTO_UNAVAILABLE_PRODUCTS_FOR_HOW_SCREEN: lazyScreen(() =>
      unavailable().then((file) => file.PektoUnavailableProductForHOWScreen),
    ),
    PEKTO_INVALID_PRODUCTS_FOR_CHECKOUT_SCREEN: lazyScreen(() =>
      unavailable().then((file) => file.PektoInvalidProductsForCheckoutScreen),
    ),
    PEKTO_SELECT_HANDOVER_POINT_SCREEN: lazyScreen(() =>
      import('./handover/context/PektoSelectHandoverPointScreen').then(
        (file) => file.PektoSelectHandoverPointScreen,
      ),
    ),
    PEKTO_SELECT_HANDOVER_WINDOW_SCREEN: lazyScreen(() =>
      import('./handover/windows/PektoSelectHandoverWindowScreen').then(
        (file) => file.PektoSelectHandoverWindowScreen,
      ),
    ),
    PEKTO_HOME_DELIVERY_ALTERNATIVE_ADDRESS_SCREEN: lazyScreen(() =>
      import('./handover/address/PektoHomeDeliveryAlternativeAddressScreen').then(
        (file) => file.PektoHomeDeliveryAlternativeAddressScreen,
      ),
    ),
    PEKTO_ONBOARDING_WELCOME_SCREEN: lazyScreen(() =>
      onboarding().then((file) => file.PektoOnboardingWelcomeScreen),
    ),
    PEKTO_ONBOARDING_HOPFINDER_SCREEN: lazyScreen(() =>
      onboarding().then((file) => file.PektoOnboardingHOPFinderScreen),
    ),
    PEKTO_ONBOARDING_RESULT_SCREEN: lazyScreen(() =>
      onboarding().then((file) => file.PektoOnboardingResultScreen),
    ),
  },
  within: {
    PektoCheckoutNavigator: {
      PEKTO_ORDER_DETAIL_SCREEN: lazyScreen(() =>
        import('./detail/PektoOrderDetailScreen').then((file) => file.PektoPlacedOrderScreen),
      ),
    },
  },
  frames: {
    PektoNavigator: lazyScreen<ComponentProps<Frame>>(() =>
      frames().then((file) => file.PektoFrame),
    ),
    PektoOnboardingNavigator: lazyScreen<ComponentProps<Frame>>(() =>
      frames().then((file) => file.PektoModalFrame),
    ),
    PektoCheckoutNavigator: lazyScreen<ComponentProps<Frame>>(() =>
      frames().then((file) => file.PektoModalFrame),
    ),
    PektoUnavailableProductsNavigator: lazyScreen<ComponentProps<Frame>>(() =>
      frames().then((file) => file.PektoModalFrame),
    ),
  },
};
