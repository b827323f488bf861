import type { PektoShopName } from '@/api/schema';
import type { PektoBasketItem } from '@/features/ecommerce/basket';
import type { YeltoBasicProduct } from '@/features/products';
import type { FeatureScreens } from '@/navigation/registry';

/** What names a promotion of the web shop. */
type PromotionAddress = { promotionId: string; version: string; shopName: PektoShopName };

declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    PEKTO_LANDING_PAGE_SCREEN: { landingPageId: string };
    PEKTO_COMBINE_PROMOTIONS_SCREEN: PromotionAddress;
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

export const screens: FeatureScreens = { screens: {} };
