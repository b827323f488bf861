/*
 * Describes the shops tab and what lies behind it: the shop stacks, the assortment browser, the
 * store finders and the finder filter. The shops stack leads to each shop through a navigator
 * entry with a hidden header, and the shop then shows its own. Many product screens are listed in
 * several stacks, because a screen opened from a stack that lists it stays on top of the user's
 * current path.
 */
import { defineStack } from './definitions';

/**
 * Of the three shop navigators, soon names DKM and PEKTO but not RILO. Fuelling and payments
 * depend on flags, so the tab must still make sense with both gone.
 */
export const ShopsNavigator = defineStack({
  catchesErrors: true,
  screens: [
    { route: 'SHOPS_SCREEN', title: 'Shops.ScreenTitle' },
    { route: 'DKM_NAVIGATOR', header: 'hidden' },
    { route: 'PEKTO_NAVIGATOR', header: 'hidden' },
    { route: 'RILO_NAVIGATOR', header: 'hidden' },
    { route: 'FUELLING_NAVIGATOR', header: 'hidden', flag: 'fueling' },
    { route: 'PAYMENTS_NAVIGATOR', header: 'hidden', flag: 'paymentYPF' },
    { route: 'FAVORITES_NAVIGATOR', header: 'hidden' },
  ],
  soon: ['DKM_NAVIGATOR', 'PEKTO_NAVIGATOR'],
});

/**
 * DKM_HOME_SCREEN is fourth in the list, so initial has to name it. The home screen has a sign
 * next to its title, as the RILO home screen does. The last receipt, smart shopping list and most
 * bought screens appear again in the assortment stack with the same title keys; keep both lists
 * equal when a key changes.
 */
export const DKMNavigator = defineStack({
  initial: 'DKM_HOME_SCREEN',
  screens: [
    { route: 'DKM_ASSORTMENT_SCREEN' },
    { route: 'DKM_ASSORTMENT_RESULTS_SCREEN' },
    { route: 'DKM_PRODUCT_SEARCH_SCREEN' },
    { route: 'DKM_HOME_SCREEN', title: 'GlobalComponents.Store.Harvel', sign: 'ShopHarvel' },
    { route: 'DKM_PRODUCT_DETAIL_SCREEN', header: 'plain' },
    { route: 'DKM_PRODUCT_SWAP_SCREEN', header: 'plain' },
    {
      route: 'DKM_SHOPPING_LIST_PRICE_INFO',
      title: 'ShoppingList.Dkm.EstimatedTotal.ScreenTitle',
    },
    {
      route: 'DKM_CONVERT_TO_PEKTO_BASKET_INFO_SCREEN',
      title: 'ShoppingList.Dkm.ConvertToPektoBasket.Info.ScreenTitle',
    },
    { route: 'DKM_SHOPPING_LIST_ITEMS_SCREEN' },
    { route: 'ECO_SCORE_DETAIL_SCREEN' },
    { route: 'DKM_ACTIONS_FOR_YOU_OVERVIEW_SCREEN' },
    { route: 'DKM_AGGREGATED_PROMOTIONS_OVERVIEW_SCREEN' },
    { route: 'DKM_AGGREGATED_PROMOTIONS_SCREEN' },
    { route: 'DKM_AGGREGATED_PROMOTION_DETAIL_SCREEN' },
    { route: 'DKM_AGGREGATED_PROMOTION_FOLDER_BANNER_DETAIL_SCREEN' },
    { route: 'DKM_THEMATIC_PRODUCTS_SCREEN' },
    {
      route: 'CUSTOMER_SERVICES_CONTACTUS',
      title: 'Profile.CustomerServices.ContactUs.Harvel.FeatureTitle',
    },
    { route: 'WEBVIEW_SCREEN' },
    { route: 'DKM_RECIPES_NAVIGATOR', header: 'hidden' },
    { route: 'DKM_FAVORITES_NAVIGATOR', header: 'hidden' },
    { route: 'HOME_YELTO_CODE_SCREEN' },
    {
      route: 'DKM_THEMATIC_RECIPES_SCREEN',
      title: 'dkm:ThematicRecipes.FeatureTitle',
      header: 'plain',
    },
    { route: 'RECEIPTS_NAVIGATOR', header: 'hidden' },
    { route: 'PAYMENTS_NAVIGATOR', header: 'hidden', flag: 'paymentYPF' },
    {
      route: 'DKM_LAST_RECEIPT_PRODUCTS_SCREEN',
      title: 'dkm:Stores.Assortment.LastReceipt.Swimlane.Title',
    },
    {
      route: 'DKM_SMART_SHOPPING_LIST_PRODUCTS_SCREEN',
      title: 'dkm:Stores.Assortment.SmartShoppingList.Swimlane.Title',
    },
    {
      route: 'DKM_MOST_BOUGHT_PRODUCTS_SCREEN',
      title: 'dkm:Stores.Assortment.MostBoughtProducts.Swimlane.Title',
    },
  ],
  soon: ['DKM_PRODUCT_SEARCH_SCREEN', 'DKM_PRODUCT_DETAIL_SCREEN'],
});

/**
 * Also lists DKM product and promotion details, so those can open without leaving this shop. The
 * promotion detail asks for a 'plain' header here, while the DKM stack leaves it unset: the same
 * route can look different depending on where it was opened.
 */
export const RiloNavigator = defineStack({
  screens: [
    { route: 'RILO_HOME_SCREEN', title: 'GlobalComponents.Store.Rilo', sign: 'ShopRilo' },
    { route: 'RILO_PRODUCT_DETAIL_SCREEN', header: 'plain' },
    { route: 'ECO_SCORE_DETAIL_SCREEN' },
    { route: 'DKM_AGGREGATED_PROMOTION_DETAIL_SCREEN', header: 'plain' },
    { route: 'WEBVIEW_SCREEN' },
    { route: 'RILO_SHOPPING_LIST_ITEMS_SCREEN' },
    { route: 'RILO_RECIPES_NAVIGATOR', header: 'hidden' },
    { route: 'RILO_PRODUCT_SEARCH_NAVIGATOR', header: 'hidden' },
    { route: 'RILO_FAVORITES_NAVIGATOR', header: 'hidden' },
    { route: 'DKM_PRODUCT_DETAIL_SCREEN', header: 'plain' },
    { route: 'HOME_YELTO_CODE_SCREEN' },
    { route: 'RECEIPTS_NAVIGATOR', header: 'hidden' },
    { route: 'PAYMENTS_NAVIGATOR', header: 'hidden', flag: 'paymentYPF' },
  ],
  soon: ['RILO_PRODUCT_SEARCH_NAVIGATOR', 'RILO_PRODUCT_DETAIL_SCREEN'],
});

/**
 * Starts from a search screen shown as a modal, while the results, promotions and product details
 * that follow set no presentation. Favourites is a navigator with its own header, so its entry
 * hides the one here.
 */
export const DKMAssortmentNavigator = defineStack({
  screens: [
    { route: 'DKM_ASSORTMENT_SEARCH_SCREEN', presentation: 'modal' },
    { route: 'DKM_ASSORTMENT_SCREEN' },
    { route: 'DKM_AGGREGATED_PROMOTION_DETAIL_SCREEN' },
    {
      route: 'DKM_LAST_RECEIPT_PRODUCTS_SCREEN',
      title: 'dkm:Stores.Assortment.LastReceipt.Swimlane.Title',
    },
    {
      route: 'DKM_SMART_SHOPPING_LIST_PRODUCTS_SCREEN',
      title: 'dkm:Stores.Assortment.SmartShoppingList.Swimlane.Title',
    },
    { route: 'DKM_ASSORTMENT_RESULTS_SCREEN' },
    {
      route: 'DKM_MOST_BOUGHT_PRODUCTS_SCREEN',
      title: 'dkm:Stores.Assortment.MostBoughtProducts.Swimlane.Title',
    },
    { route: 'DKM_FAVORITES_NAVIGATOR', header: 'hidden' },
    { route: 'DKM_PRODUCT_DETAIL_SCREEN', header: 'plain' },
    { route: 'DKM_ACTIONS_FOR_YOU_OVERVIEW_SCREEN' },
    { route: 'WEBVIEW_SCREEN' },
    { route: 'ECO_SCORE_DETAIL_SCREEN' },
  ],
  soon: ['DKM_ASSORTMENT_SCREEN', 'DKM_PRODUCT_DETAIL_SCREEN'],
});

/**
 * The info and result screens hide the header, so they must offer their own way back; finder and
 * detail keep the default.
 */
export const DKMStoreNavigator = defineStack({
  screens: [
    { route: 'DKM_STORE_INFO_SCREEN', presentation: 'modal', header: 'hidden' },
    { route: 'DKM_STORE_FINDER_SCREEN' },
    { route: 'DKM_STORE_RESULT_SCREEN', header: 'hidden' },
    { route: 'DKM_STORE_DETAIL_SCREEN' },
  ],
  soon: ['DKM_STORE_FINDER_SCREEN'],
});

/**
 * Mirrors the DKM store stack entry by entry, with the same settings. A change to the flow of one
 * usually belongs in the other.
 */
export const RiloStoreNavigator = defineStack({
  screens: [
    { route: 'RILO_STORE_INFO_SCREEN', presentation: 'modal', header: 'hidden' },
    { route: 'RILO_STORE_FINDER_SCREEN' },
    { route: 'RILO_STORE_RESULT_SCREEN', header: 'hidden' },
    { route: 'RILO_STORE_DETAIL_SCREEN' },
  ],
  soon: ['RILO_STORE_FINDER_SCREEN'],
});

/**
 * Same shape as the product filters: a modal first, then a narrower choice, here the stores, which
 * soon names.
 */
export const StoreAndStationFinderFilterStack = defineStack({
  screens: [
    { route: 'STORE_AND_STATION_FINDER_FILTER', presentation: 'modal' },
    { route: 'STORE_AND_STATION_FINDER_FILTER_STORES' },
  ],
  soon: ['STORE_AND_STATION_FINDER_FILTER_STORES'],
});
