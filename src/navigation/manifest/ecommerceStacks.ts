/*
 * Describes the stacks for shopping at Pekto, from the shop itself to onboarding, checkout and
 * lists turned into baskets. Each begins with its first entry, as none sets `initial`. Many routes
 * stand in more than one stack on purpose to be kept in mind: a screen opens in the innermost
 * stack that lists it, and a missing one is looked for further out. Title, header and presentation
 * belong to the entry and not to the route, so a change in one stack leaves the others as they
 * are.
 */
import { defineStack } from './definitions';

/**
 * The two nested navigators hide the header here because the stack inside brings its own;
 * otherwise two would stand above each other. Screens without a title, such as the basket, have to
 * name themselves. Of this long list, only search, basket and product detail are fetched ahead.
 */
export const PektoNavigator = defineStack({
  screens: [
    { route: 'PEKTO_HOME_SCREEN', title: 'GlobalComponents.Store.Pekto', sign: 'ShopPikwell' },
    { route: 'PEKTO_STORIES_SCREEN', header: 'hidden' },
    { route: 'PEKTO_HOME_CAROUSEL_SCREEN', header: 'hidden' },
    { route: 'PEKTO_LANDING_PAGE_SCREEN', title: 'GlobalComponents.Store.Pekto', header: 'plain' },
    { route: 'PEKTO_ASSORTMENT_SCREEN' },
    { route: 'PEKTO_ASSORTMENT_RESULTS_SCREEN' },
    { route: 'PEKTO_PRODUCT_SEARCH_SCREEN' },
    { route: 'PEKTO_BASKET_SCREEN' },
    { route: 'PEKTO_BASKET_PRICE_DETAIL_INFO', title: 'pekto:Basket.PriceInfo.FeatureTitle' },
    { route: 'PEKTO_PRODUCT_DETAIL_SCREEN', header: 'plain' },
    { route: 'PEKTO_SELECT_HANDOVER_WINDOW_SCREEN', title: 'pekto:HandoverWindows.FeatureTitle' },
    { route: 'PEKTO_SELECT_HANDOVER_POINT_SCREEN' },
    {
      route: 'PEKTO_HOME_DELIVERY_ALTERNATIVE_ADDRESS_SCREEN',
      title: 'pekto:HomeDelivery.SelectHomeDelivery.AlternativeAddress.Title',
    },
    { route: 'PEKTO_PRODUCT_SWAP_SCREEN' },
    { route: 'WEBVIEW_SCREEN' },
    { route: 'PEKTO_PROMOTIONS_SCREEN' },
    { route: 'PEKTO_ACTIONS_FOR_YOU_SCREEN' },
    { route: 'PEKTO_COMBINE_PROMOTIONS_SCREEN' },
    { route: 'PEKTO_ORDER_HISTORY_OVERVIEW_SCREEN', title: 'pekto:OrderHistory.FeatureTitle' },
    { route: 'CUSTOMER_SERVICES_CONTACTUS', title: 'pekto:ContactUs.FeatureTitle' },
    { route: 'PEKTO_SERVICE_COST_ACTIONS_OVERVIEW_SCREEN' },
    { route: 'PEKTO_HOME_DELIVERY_COST_ACTIONS_OVERVIEW_SCREEN' },
    { route: 'PEKTO_COST_ACTION_SCREEN' },
    {
      route: 'PEKTO_THEMATIC_RECIPES_SCREEN',
      title: 'pekto:ThematicRecipes.FeatureTitle',
      header: 'plain',
    },
    { route: 'PEKTO_RECIPES_NAVIGATOR', header: 'hidden' },
    {
      route: 'PEKTO_BASKET_EDIT_AMEND_ORDER_SCREEN',
      title: 'pekto:Basket.Amendable.AmendHomeDelivery.Title',
    },
    { route: 'PEKTO_FAVORITES_NAVIGATOR', header: 'hidden' },
    {
      route: 'PEKTO_FREQUENTLY_PURCHASED_PRODUCTS_SCREEN',
      title: 'pekto:Lists.FrequentlyPurchasedProducts.Title',
    },
    { route: 'PEKTO_LAST_ORDER_PRODUCTS_SCREEN', title: 'pekto:Lists.LastOrderProducts.Title' },
    { route: 'PEKTO_MARKETING_LIST_PRODUCTS_SCREEN' },
  ],
  soon: ['PEKTO_PRODUCT_SEARCH_SCREEN', 'PEKTO_BASKET_SCREEN', 'PEKTO_PRODUCT_DETAIL_SCREEN'],
});

/**
 * Search comes first and is a modal here, so it closes the whole stack, whereas the same route in
 * `PektoNavigator` is an ordinary screen that goes back. Assortment, results and product details
 * then open on top of it.
 */
export const PektoAssortmentNavigator = defineStack({
  screens: [
    { route: 'PEKTO_PRODUCT_SEARCH_SCREEN', presentation: 'modal' },
    { route: 'PEKTO_ASSORTMENT_SCREEN' },
    { route: 'PEKTO_ASSORTMENT_RESULTS_SCREEN' },
    { route: 'PEKTO_FAVORITES_NAVIGATOR', header: 'hidden' },
    { route: 'PEKTO_PRODUCT_DETAIL_SCREEN', header: 'plain' },
    { route: 'PEKTO_COMBINE_PROMOTIONS_SCREEN' },
    { route: 'PEKTO_PRODUCT_SWAP_SCREEN' },
    { route: 'WEBVIEW_SCREEN' },
    {
      route: 'PEKTO_FREQUENTLY_PURCHASED_PRODUCTS_SCREEN',
      title: 'pekto:Lists.FrequentlyPurchasedProducts.Title',
    },
    { route: 'PEKTO_LAST_ORDER_PRODUCTS_SCREEN', title: 'pekto:Lists.LastOrderProducts.Title' },
    { route: 'PEKTO_MARKETING_LIST_PRODUCTS_SCREEN' },
  ],
  soon: ['PEKTO_PRODUCT_DETAIL_SCREEN'],
});

/**
 * Only the middle screen shows a header, and so it is the only one with a way back there.
 */
export const PektoOnboardingNavigator = defineStack({
  screens: [
    { route: 'PEKTO_ONBOARDING_WELCOME_SCREEN', presentation: 'modal', header: 'hidden' },
    { route: 'PEKTO_ONBOARDING_HOPFINDER_SCREEN' },
    { route: 'PEKTO_ONBOARDING_RESULT_SCREEN', header: 'hidden' },
  ],
  soon: ['PEKTO_ONBOARDING_HOPFINDER_SCREEN'],
});

/**
 * The steps close as a modal, while the screens after them go back.
 * `PEKTO_BASKET_PRICE_DETAIL_INFO` repeats the title it has in `PektoNavigator`; a new text key
 * has to be set in both.
 */
export const PektoCheckoutNavigator = defineStack({
  screens: [
    {
      route: 'PEKTO_CHECKOUT_STEPS_SCREEN',
      title: 'pekto:Checkout.Steps.FeatureTitle',
      presentation: 'modal',
    },
    { route: 'PEKTO_CHECKOUT_CONFIRMATION_SCREEN', header: 'plain' },
    { route: 'PEKTO_BASKET_PRICE_DETAIL_INFO', title: 'pekto:Basket.PriceInfo.FeatureTitle' },
    { route: 'PEKTO_ORDER_DETAIL_SCREEN', header: 'plain' },
    {
      route: 'PEKTO_CHECKOUT_PHONENUMBER_SCREEN',
      title: 'pekto:Checkout.Summary.HomeDelivery.AlternativePhoneNumber.Title',
    },
  ],
  soon: ['PEKTO_CHECKOUT_CONFIRMATION_SCREEN'],
});

/**
 * Each of the four lists of products can be the first thing a customer sees, so each is a modal by
 * itself. Setting `presentation` once for the stack would turn the product swap into a modal too,
 * unless that entry said `card`.
 */
export const PektoUnavailableProductsNavigator = defineStack({
  screens: [
    {
      route: 'PEKTO_UNAVAILABLE_PRODUCTS_FOR_BASKET_SCREEN',
      title: 'pekto:Checkout.UnavailableProducts.Title',
      presentation: 'modal',
    },
    {
      route: 'PEKTO_UNAVAILABLE_PRODUCTS_FOR_HOP_SCREEN',
      title: 'pekto:HandoverPoints.UnavailableProducts.Title',
      presentation: 'modal',
    },
    {
      route: 'PEKTO_UNAVAILABLE_PRODUCTS_FOR_HOW_SCREEN',
      title: 'pekto:HandoverWindows.ExpiredPromotions.Title',
      presentation: 'modal',
    },
    {
      route: 'PEKTO_INVALID_PRODUCTS_FOR_CHECKOUT_SCREEN',
      title: 'pekto:Checkout.InvalidProducts.Title',
      presentation: 'modal',
    },
    { route: 'PEKTO_PRODUCT_SWAP_SCREEN' },
  ],
});

/**
 * Lists the handover point, address and confirmation screens again, so that the customer can go
 * through them without leaving this stack.
 */
export const ShoppingListToBasketNavigator = defineStack({
  screens: [
    {
      route: 'SHOPPING_LIST_TO_BASKET_STEPS_SCREEN',
      title: 'pekto:DkmListToBasket.ScreenTitle',
      presentation: 'modal',
    },
    { route: 'PEKTO_SELECT_HANDOVER_POINT_SCREEN' },
    {
      route: 'PEKTO_HOME_DELIVERY_ALTERNATIVE_ADDRESS_SCREEN',
      title: 'pekto:HomeDelivery.SelectHomeDelivery.AlternativeAddress.Title',
    },
    { route: 'SHOPPING_LIST_TO_BASKET_ALTERNATIVES_SCREEN', header: 'plain' },
    { route: 'PEKTO_CHECKOUT_CONFIRMATION_SCREEN', header: 'plain' },
  ],
});
