/*
 * Describes the stacks for shopping lists, for moving a general list to a DKM list, and for
 * favourites. They differ in how they treat brands: the shopping lists tie brand screens to
 * feature flags, while the favourites list them without any. Each stack begins with its first
 * entry.
 */
import { defineStack } from './definitions';

/**
 * With `dkm` off, the DKM screens vanish from this stack while the general list stays, and the
 * same goes for `rilo`, `pekto` and `paymentYPF`. Routes under `soon` needn't be screens of this
 * stack: the type accepts any route, and several here belong to others.
 */
export const ShoppingListNavigator = defineStack({
  catchesErrors: true,
  screens: [
    { route: 'SHOPPING_LIST_OVERVIEW', title: 'ShoppingLists.ScreenTitle' },
    { route: 'HOME_YELTO_CODE_SCREEN' },
    { route: 'TRANSVERSAL_SHOPPING_LIST_ITEMS_SCREEN' },
    { route: 'TRANSVERSAL_PRODUCT_DETAIL_SCREEN', header: 'plain' },
    { route: 'DKM_SHOPPING_LIST_ITEMS_SCREEN', flag: 'dkm' },
    { route: 'DKM_PRODUCT_DETAIL_SCREEN', header: 'plain', flag: 'dkm' },
    { route: 'DKM_AGGREGATED_PROMOTION_DETAIL_SCREEN', header: 'plain', flag: 'dkm' },
    {
      route: 'DKM_CONVERT_TO_PEKTO_BASKET_INFO_SCREEN',
      title: 'ShoppingList.Dkm.ConvertToPektoBasket.Info.ScreenTitle',
      flag: 'dkm',
    },
    { route: 'DKM_PRODUCT_SWAP_SCREEN', header: 'plain', flag: 'dkm' },
    {
      route: 'DKM_SHOPPING_LIST_PRICE_INFO',
      title: 'ShoppingList.Dkm.EstimatedTotal.ScreenTitle',
      flag: 'dkm',
    },
    { route: 'RILO_SHOPPING_LIST_ITEMS_SCREEN', flag: 'rilo' },
    { route: 'PEKTO_NAVIGATOR', header: 'hidden', flag: 'pekto' },
    { route: 'PEKTO_PRODUCT_DETAIL_SCREEN', header: 'plain', flag: 'pekto' },
    { route: 'PEKTO_PRODUCT_SWAP_SCREEN', flag: 'pekto' },
    { route: 'PEKTO_COMBINE_PROMOTIONS_SCREEN', flag: 'pekto' },
    { route: 'PEKTO_COST_ACTION_SCREEN', flag: 'pekto' },
    { route: 'ECO_SCORE_DETAIL_SCREEN' },
    { route: 'WEBVIEW_SCREEN' },
    { route: 'RECEIPTS_NAVIGATOR', header: 'hidden' },
    { route: 'PAYMENTS_NAVIGATOR', header: 'hidden', flag: 'paymentYPF' },
  ],
  // What searches for more too: words can be put on a list without a network.
  soon: [
    'TRANSVERSAL_SHOPPING_LIST_ITEMS_SCREEN',
    'DKM_SHOPPING_LIST_ITEMS_SCREEN',
    'MODAL_TRANSVERSAL_SEARCH_NAVIGATOR',
    'MODAL_DKM_ASSORTMENT_NAVIGATOR',
    'DKM_ASSORTMENT_SEARCH_SCREEN',
    'RILO_PRODUCT_SEARCH_NAVIGATOR',
  ],
});

/**
 * Begins as a modal; the success screen has no header to leave by.
 */
export const TransversalListToDkmListNavigator = defineStack({
  screens: [
    { route: 'DKM_TRANSVERSAL_LIST_TO_DKM_LIST_STEPS_SCREEN', presentation: 'modal' },
    { route: 'DKM_TRANSVERSAL_LIST_TO_DKM_LIST_ALTERNATIVES_SCREEN' },
    { route: 'DKM_TRANSVERSAL_LIST_TO_DKM_LIST_SUCCESS_SCREEN', header: 'hidden' },
  ],
});

/**
 * The plain header holds for every entry that doesn't set its own: `WEBVIEW_SCREEN` gets it,
 * `FAVORITES_DETAIL_SCREEN` stays divided. Five routes show this stack, so a change here reaches
 * all of them. The product swap gets the `pekto` theme unless its caller passes another.
 */
export const FavoritesNavigator = defineStack({
  header: 'plain',
  screens: [
    {
      route: 'FAVORITES_OVERVIEW_SCREEN',
      title: 'Profile.Favorites.Overview.FeatureTitle',
      header: 'divided',
    },
    { route: 'FAVORITES_DETAIL_SCREEN', header: 'divided' },
    { route: 'ECO_SCORE_DETAIL_SCREEN', header: 'divided' },
    { route: 'TRANSVERSAL_PRODUCT_DETAIL_SCREEN' },
    { route: 'DKM_PRODUCT_DETAIL_SCREEN' },
    { route: 'DKM_AGGREGATED_PROMOTION_DETAIL_SCREEN' },
    { route: 'RILO_PRODUCT_DETAIL_SCREEN' },
    { route: 'PEKTO_PRODUCT_DETAIL_SCREEN' },
    { route: 'PEKTO_PRODUCT_SWAP_SCREEN', parameters: { themeName: 'pekto' } },
    { route: 'PEKTO_SELECT_HANDOVER_POINT_SCREEN' },
    { route: 'PEKTO_COMBINE_PROMOTIONS_SCREEN' },
    { route: 'PEKTO_COST_ACTION_SCREEN' },
    { route: 'WEBVIEW_SCREEN' },
  ],
  soon: ['FAVORITES_DETAIL_SCREEN'],
});
