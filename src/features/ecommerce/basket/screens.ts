import { lazyScreen } from '@/navigation/lazyScreen';
import type { FeatureScreens } from '@/navigation/registry';

declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    PEKTO_BASKET_SCREEN:
      | {
          /** Said once on arrival. */
          toastMessage?: string;
          isErrorToast?: boolean;
        }
      | undefined;
  }
}

export const screens: FeatureScreens = {
  screens: {
    PEKTO_BASKET_SCREEN: lazyScreen(() =>
      import('./screen/PektoBasketScreen').then((file) => file.PektoBasketScreen),
    ),
    PEKTO_PRODUCT_SWAP_SCREEN: lazyScreen(() =>
      import('./screen/swap/PektoProductSwapScreen').then((file) => file.PektoProductSwapScreen),
    ),
    MODAL_PEKTO_PROMOTION_CODE: lazyScreen(() =>
      import('./screen/promotionCode/PektoBasketPromotionCodeScreen').then(
        (file) => file.PektoBasketPromotionCodeScreen,
      ),
    ),
    MODAL_PEKTO_PRODUCT_COMMENT_SCREEN: lazyScreen(() =>
      import('./screen/comment/PektoProductCommentScreen').then(
        (file) => file.PektoProductCommentScreen,
      ),
    ),
    PEKTO_BASKET_PRICE_DETAIL_INFO: lazyScreen(() =>
      import('./screens/PektoBasketPriceDetailInfo').then(
        (file) => file.PektoBasketPriceDetailInfo,
      ),
    ),
  },
};
