import type { AmendedDetails } from '@/features/ecommerce/orders';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { FeatureScreens } from '@/navigation/registry';

declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    PEKTO_BASKET_SCREEN:
      | {
          /** Said once on arrival. */
          toastMessage?: string;
          isErrorToast?: boolean;
          /** For the order that is being changed. */
          checkoutFormValues?: AmendedDetails;
        }
      | undefined;
  }
}

export const screens: FeatureScreens = {
  screens: {
    PEKTO_BASKET_SCREEN: lazyScreen(() =>
      import('./screen/PektoBasketScreen').then((file) => file.PektoBasketScreen),
    ),
    PEKTO_BASKET_PRICE_DETAIL_INFO: lazyScreen(() =>
      import('./screens/PektoBasketPriceDetailInfo').then(
        (file) => file.PektoBasketPriceDetailInfo,
      ),
    ),
  },
};
