/*
 * Registers the screens of the lists feature by route name and declares the parameters that some
 * of them take. Apart from `lazyScreen` all imports at the top are types, which are gone at run
 * time; the screens' own modules are named only in the dynamic imports inside the loader
 * functions. A change to what a screen is opened with belongs in `ScreenParameters`, a change to
 * where its component lives in `screens`.
 */
import type { ComponentProps } from 'react';
import type { ListSubTypeV2 } from '@/api/schema';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { FeatureScreens, Frame } from '@/navigation/registry';
import type { ThemeName } from '@/theme/colorSets';
import type { ShoppingList, ShoppingListItem } from './domain/listTypes';

/**
 * These fields merge into the interface of the navigation's own module. That works because the
 * imports above make this a module too; otherwise it would declare a new one. Should another
 * declaration add the same route name, its type has to be identical.
 */
declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    /**
     * The id is required here, so the compiler stops a caller who doesn't say which list to open.
     */
    TRANSVERSAL_SHOPPING_LIST_ITEMS_SCREEN: { listId: string };
    /** There is one list of the brand, whatever a caller says. */
    DKM_SHOPPING_LIST_ITEMS_SCREEN:
      | { listId?: string; highlightedFeature?: 'sortOptions' | 'totalPrice' }
      | undefined;
    /**
     * The whole item travels along, not its id. A later change that puts a new item in the list
     * doesn't reach the screen through this parameter.
     */
    DKM_PRODUCT_SWAP_SCREEN: {
      item: ShoppingListItem;
      /** Without one it is the main brand's. */
      listId?: string;
      /** The second brand's list takes products of that brand. */
      listSubType?: ListSubTypeV2;
      themeName?: ThemeName;
      /** In place of prices. */
      showAvailabilityChannels?: boolean;
    };
    /**
     * Here too the list itself is handed over, and the two conversion routes below do the same. A
     * caller therefore needs a loaded list before it can navigate, an id won't do.
     */
    DKM_TRANSVERSAL_LIST_TO_DKM_LIST_STEPS_SCREEN: {
      list: ShoppingList;
      /** The customer knows that what is on the brand's list goes. */
      mayEmptyList?: boolean;
    };
    DKM_TRANSVERSAL_LIST_TO_DKM_LIST_ALTERNATIVES_SCREEN: {
      listItem: ShoppingListItem;
      list: ShoppingList;
    };
    DKM_TRANSVERSAL_LIST_TO_DKM_LIST_SUCCESS_SCREEN: { list: ShoppingList };
    /** From the link of an invitation, which may be broken. */
    MODAL_SHARE_TRANSVERSAL_LIST_ONBOARDING_SCREEN: { code?: string } | undefined;
    /**
     * Both the object and its `code` can be absent, so the screen has to reckon with `undefined`
     * at either level.
     */
    MODAL_SHARE_DKM_LIST_ONBOARDING_SCREEN: { code?: string } | undefined;
  }
}

/**
 * Each `then` picks a named export from the loaded module. Renaming a component therefore means a
 * change here as well, which the compiler asks for. The entry under `frames` is not a plain
 * screen: its type argument gives it the props of a `Frame`.
 */
export const screens: FeatureScreens = {
  screens: {
    SHOPPING_LIST_OVERVIEW: lazyScreen(() =>
      import('./overview/ShoppingListsOverviewScreen').then(
        (file) => file.ShoppingListsOverviewScreen,
      ),
    ),
    TRANSVERSAL_SHOPPING_LIST_ITEMS_SCREEN: lazyScreen(() =>
      import('./items/ownList/TransversalShoppingListItemsScreen').then(
        (file) => file.TransversalShoppingListItemsScreen,
      ),
    ),
    DKM_SHOPPING_LIST_ITEMS_SCREEN: lazyScreen(() =>
      import('./items/storeList/DKMShoppingListItemsScreen').then(
        (file) => file.DKMShoppingListItemsScreen,
      ),
    ),
    RILO_SHOPPING_LIST_ITEMS_SCREEN: lazyScreen(() =>
      import('./items/storeList/RiloShoppingListItemsScreen').then(
        (file) => file.RiloShoppingListItemsScreen,
      ),
    ),
    DKM_PRODUCT_SWAP_SCREEN: lazyScreen(() =>
      import('./items/swap/DKMProductSwapScreen').then((file) => file.DKMProductSwapScreen),
    ),
    DKM_SHOPPING_LIST_PRICE_INFO: lazyScreen(() =>
      import('./items/info/DKMShoppingListPriceInfoScreen').then(
        (file) => file.DKMShoppingListPriceInfoScreen,
      ),
    ),
    DKM_CONVERT_TO_PEKTO_BASKET_INFO_SCREEN: lazyScreen(() =>
      import('./items/info/DKMConvertToPektoBasketInfoScreen').then(
        (file) => file.DKMConvertToPektoBasketInfoScreen,
      ),
    ),
    MODAL_SHARE_TRANSVERSAL_LIST_ONBOARDING_SCREEN: lazyScreen(() =>
      import('./invitation/AcceptTransversalListInvitationScreen').then(
        (file) => file.AcceptTransversalListInvitationScreen,
      ),
    ),
    MODAL_SHARE_DKM_LIST_ONBOARDING_SCREEN: lazyScreen(() =>
      import('./invitation/AcceptDKMListInvitationScreen').then(
        (file) => file.AcceptDKMListInvitationScreen,
      ),
    ),
    DKM_TRANSVERSAL_LIST_TO_DKM_LIST_STEPS_SCREEN: lazyScreen(() =>
      import('./conversion/TransversalListToDkmListStepsScreen').then(
        (file) => file.GuardedTransversalListToDkmListStepsScreen,
      ),
    ),
    DKM_TRANSVERSAL_LIST_TO_DKM_LIST_ALTERNATIVES_SCREEN: lazyScreen(() =>
      import('./conversion/TransversalListToDkmListAlternativesScreen').then(
        (file) => file.TransversalListToDkmListAlternativesScreen,
      ),
    ),
    DKM_TRANSVERSAL_LIST_TO_DKM_LIST_SUCCESS_SCREEN: lazyScreen(() =>
      import('./conversion/TransversalListToDkmListSuccess').then(
        (file) => file.TransversalListToDkmListSuccess,
      ),
    ),
  },
  frames: {
    TransversalListToDkmListNavigator: lazyScreen<ComponentProps<Frame>>(() =>
      import('./conversion/TransversalListToDkmListFrame').then(
        (file) => file.TransversalListToDkmListFrame,
      ),
    ),
  },
};
