import { lazyScreen } from '@/navigation/lazyScreen';
import type { FeatureScreens } from '@/navigation/registry';
import type { PlacedOrder } from './checkoutParameters';
import type { EnteredPhone } from './form/useContactPhones';
import type { InvalidProducts } from './order/useCheckout';

declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    PEKTO_CHECKOUT_STEPS_SCREEN: EnteredPhone | undefined;
    /** `isAmend`: for an order that is being changed. */
    PEKTO_CHECKOUT_PHONENUMBER_SCREEN: (EnteredPhone & { isAmend?: boolean }) | undefined;
    PEKTO_BASKET_EDIT_AMEND_ORDER_SCREEN: EnteredPhone | undefined;
    PEKTO_CHECKOUT_CONFIRMATION_SCREEN: PlacedOrder;
    PEKTO_INVALID_PRODUCTS_FOR_CHECKOUT_SCREEN: InvalidProducts;
  }
}

export const checkoutScreens: FeatureScreens['screens'] = {
  PEKTO_CHECKOUT_STEPS_SCREEN: lazyScreen(() =>
    import('./steps/PektoCheckoutStepsScreen').then((file) => file.PektoCheckoutStepsScreen),
  ),
  PEKTO_BASKET_EDIT_AMEND_ORDER_SCREEN: lazyScreen(() =>
    import('./amend/PektoBasketEditAmendScreen').then((file) => file.PektoBasketEditAmendScreen),
  ),
  PEKTO_CHECKOUT_CONFIRMATION_SCREEN: lazyScreen(() =>
    import('./confirmation/PektoCheckoutConfirmationScreen').then(
      (file) => file.PektoCheckoutConfirmationScreen,
    ),
  ),
  PEKTO_CHECKOUT_PHONENUMBER_SCREEN: lazyScreen(() =>
    import('./form/PektoCheckoutPhoneNumberScreen').then(
      (file) => file.PektoCheckoutPhoneNumberScreen,
    ),
  ),
};
