import type { ComponentProps } from 'react';
import type { PektoBasketItem } from '@/features/ecommerce/basket';
import type { YeltoBasicProduct } from '@/features/products';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { FeatureScreens, Frame } from '@/navigation/registry';
import type { PektoCostActionTypes } from './costActions/costActionKinds';
import type { PromotionAddress } from './promotions/usePektoPromotionById';

declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    /** The stories to leaf through, and the one to begin with. */
    PEKTO_STORIES_SCREEN: { storyIds: string[]; activeStoryId: string };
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
    /** Both are the list's name: one comes from the app, the other from a link. */
    PEKTO_MARKETING_LIST_PRODUCTS_SCREEN: { listName?: string; listId?: string };
    PEKTO_COMBINE_PROMOTIONS_SCREEN: PromotionAddress;
    PEKTO_COST_ACTION_SCREEN: PromotionAddress & { type: PektoCostActionTypes };
    PEKTO_PRODUCT_FILTER_SEARCH_SCREEN: { searchTerm: string };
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

const productLists = () => import('./productLists/screens');
const costActionsOverview = () => import('./costActions/PektoCostActionsOverviewScreen');

export const screens: FeatureScreens = {
  screens: {
    PEKTO_HOME_SCREEN: lazyScreen(() =>
      import('./home/PektoHomeScreen').then((file) => file.PektoHomeScreen),
    ),
    PEKTO_HOME_CAROUSEL_SCREEN: lazyScreen(() =>
      import('./welcome/PektoHomeCarouselScreen').then((file) => file.PektoHomeCarouselScreen),
    ),
    PEKTO_STORIES_SCREEN: lazyScreen(() =>
      import('./stories/viewer/PektoStoriesScreen').then((file) => file.PektoStoriesScreen),
    ),
    PEKTO_LANDING_PAGE_SCREEN: lazyScreen(() =>
      import('./landing/PektoLandingPage').then((file) => file.PektoLandingPage),
    ),
    PEKTO_THEMATIC_RECIPES_SCREEN: lazyScreen(() =>
      import('./home/themes/PektoThematicRecipesScreen').then(
        (file) => file.PektoThematicRecipesScreen,
      ),
    ),
    PEKTO_ASSORTMENT_SCREEN: lazyScreen(() =>
      import('./categories/PektoAssortmentScreen').then((file) => file.PektoAssortmentScreen),
    ),
    PEKTO_ASSORTMENT_RESULTS_SCREEN: lazyScreen(() =>
      import('./categories/PektoAssortmentResultsScreen').then(
        (file) => file.PektoAssortmentResultsScreen,
      ),
    ),
    PEKTO_FREQUENTLY_PURCHASED_PRODUCTS_SCREEN: lazyScreen(() =>
      productLists().then((file) => file.PektoFrequentlyPurchasedProductsScreen),
    ),
    PEKTO_LAST_ORDER_PRODUCTS_SCREEN: lazyScreen(() =>
      productLists().then((file) => file.PektoLastOrderProductsScreen),
    ),
    PEKTO_MARKETING_LIST_PRODUCTS_SCREEN: lazyScreen(() =>
      productLists().then((file) => file.PektoMarketingListProductsScreen),
    ),
    PEKTO_PRODUCT_DETAIL_SCREEN: lazyScreen(() =>
      import('./detail/PektoProductDetailScreen').then(
        (file) => file.GuardedPektoProductDetailScreen,
      ),
    ),
    MODAL_PEKTO_PRODUCT_NOT_FOUND: lazyScreen(() =>
      import('./detail/PektoProductNotFoundScreen').then((file) => file.PektoProductNotFoundScreen),
    ),
    PEKTO_PROMOTIONS_SCREEN: lazyScreen(() =>
      import('./promotions/PektoPromotionsScreen').then((file) => file.PektoPromotionsScreen),
    ),
    PEKTO_ACTIONS_FOR_YOU_SCREEN: lazyScreen(() =>
      import('./promotions/PektoActionsForYouScreen').then((file) => file.PektoActionsForYouScreen),
    ),
    PEKTO_COMBINE_PROMOTIONS_SCREEN: lazyScreen(() =>
      import('./promotions/PektoCombinePromotionsScreen').then(
        (file) => file.PektoCombinePromotionsScreen,
      ),
    ),
    PEKTO_COST_ACTION_SCREEN: lazyScreen(() =>
      import('./costActions/PektoCostActionScreen').then((file) => file.PektoCostActionScreen),
    ),
    PEKTO_SERVICE_COST_ACTIONS_OVERVIEW_SCREEN: lazyScreen(() =>
      costActionsOverview().then((file) => file.PektoServiceCostActionsOverviewScreen),
    ),
    PEKTO_HOME_DELIVERY_COST_ACTIONS_OVERVIEW_SCREEN: lazyScreen(() =>
      costActionsOverview().then((file) => file.PektoHomeDeliveryCostActionsOverviewScreen),
    ),
  },
  frames: {
    PektoAssortmentNavigator: lazyScreen<ComponentProps<Frame>>(() =>
      import('./productLists/PektoAssortmentFrame').then((file) => file.PektoAssortmentFrame),
    ),
  },
};
