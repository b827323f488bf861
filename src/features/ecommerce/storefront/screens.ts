import type { PektoShopName } from '@/api/schema';
import type { PektoBasketItem } from '@/features/ecommerce/basket';
import type { YeltoBasicProduct } from '@/features/products';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { FeatureScreens } from '@/navigation/registry';

/** What names a promotion of the web shop. */
type PromotionAddress = { promotionId: string; version: string; shopName: PektoShopName };

declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    PEKTO_LANDING_PAGE_SCREEN: { landingPageId: string };
    /** Without a category: the first level. */
    PEKTO_ASSORTMENT_SCREEN:
      | { categoryId?: string; name?: string; showPromotionsOnly?: boolean }
      | undefined;
    PEKTO_ASSORTMENT_RESULTS_SCREEN: {
      categoryId: string;
      name?: string;
      /** It has parts of its own, whose products are wanted too. */
      isIntermediateCategory?: boolean;
      showPromotionsOnly?: boolean;
    };
    PEKTO_COMBINE_PROMOTIONS_SCREEN: PromotionAddress;
    PEKTO_PRODUCT_FILTER_ASSORTMENT_SCREEN: {
      categoryId: string;
      isIntermediateCategory: boolean;
    };
    /** Offers others in the place of this product. */
    PEKTO_PRODUCT_SWAP_SCREEN: { product: YeltoBasicProduct; productInBasket?: PektoBasketItem };
    MODAL_PEKTO_PRODUCT_COMMENT_SCREEN: {
      productId: string;
      childProductId?: string | null;
      productInBasket?: PektoBasketItem | null;
      readOnly?: boolean;
    };
  }
}

export const screens: FeatureScreens = {
  screens: {
    PEKTO_ASSORTMENT_SCREEN: lazyScreen(() =>
      import('./categories/PektoAssortmentScreen').then((file) => file.PektoAssortmentScreen),
    ),
    PEKTO_ASSORTMENT_RESULTS_SCREEN: lazyScreen(() =>
      import('./categories/PektoAssortmentResultsScreen').then(
        (file) => file.PektoAssortmentResultsScreen,
      ),
    ),
  },
};
