import type { PektoShopName } from '@/api/schema/enums';
import type { ComponentProps } from 'react';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { FeatureScreens, Frame } from '@/navigation/registry';
import type { ChosenAmounts } from '@/features/ecommerce/storefront';
import type { YeltoBasicProduct } from '@/features/products';

declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    SHOPPING_LIST_TO_BASKET_STEPS_SCREEN: {
      /** The main brand's list without one. */
      listId?: string;
      /** Of a list of the customer's own. */
      listName?: string;
      /** Both come back from the alternatives. */
      swappedProduct?: YeltoBasicProduct;
      swappedUnavailableItemDescription?: string;
    };
    SHOPPING_LIST_TO_BASKET_ALTERNATIVES_SCREEN: {
      productName: string;
      /** None for words on a list. */
      productId?: string;
      /** Where it is going to be ordered. None: in the chosen shop. */
      shopName?: PektoShopName;
      /** A past order asks, not a list. */
      isReorder: boolean;
      /** What is going to be ordered already. */
      chosen?: ChosenAmounts;
    };
    MODAL_PEKTO_REORDER_SCREEN: {
      order?: {
        orderId: string;
        items?: readonly { shopName?: PektoShopName | null }[] | null;
      };
      /** Both come back from the alternatives. */
      swappedProduct?: YeltoBasicProduct;
      previousProductId?: string;
    };
  }
}

export const screens: FeatureScreens = {
  screens: {
    SHOPPING_LIST_TO_BASKET_STEPS_SCREEN: lazyScreen(() =>
      import('./lists/ShoppingListToBasketStepsScreen').then(
        (file) => file.ShoppingListToBasketStepsScreen,
      ),
    ),
    SHOPPING_LIST_TO_BASKET_ALTERNATIVES_SCREEN: lazyScreen(() =>
      import('./alternatives/ShoppingListToBasketAlternativesScreen').then(
        (file) => file.ShoppingListToBasketAlternativesScreen,
      ),
    ),
    MODAL_PEKTO_REORDER_SCREEN: lazyScreen(() =>
      import('./reorder/PektoReorderProductsScreen').then(
        (file) => file.PektoReorderProductsScreen,
      ),
    ),
  },
  frames: {
    ShoppingListToBasketNavigator: lazyScreen<ComponentProps<Frame>>(() =>
      import('./steps/ItemsToBasketFrame').then((file) => file.ItemsToBasketFrame),
    ),
  },
};
