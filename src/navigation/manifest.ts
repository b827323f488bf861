/*
 * Joins the stacks of all areas into one table and records which routes lead from one stack into
 * another. To walk down the tree, take a screen's route, ask `findNestedStack` for a stack name
 * and look that up in `STACKS`; without a name, the route is an ordinary screen. The name of a
 * stack is the name its module exports it under, so everything those modules export lands in the
 * table, and of two equal names the later spread would win silently. Several routes can share a
 * stack: `DKM_RECIPES_NAVIGATOR` and `RILO_RECIPES_NAVIGATOR` both show `RecipesNavigator`.
 */
import * as debugStacks from './manifest/debugStacks';
import * as documentStacks from './manifest/documentStacks';
import * as ecommerceStacks from './manifest/ecommerceStacks';
import * as listStacks from './manifest/listStacks';
import * as mobilityStacks from './manifest/mobilityStacks';
import * as paymentStacks from './manifest/paymentStacks';
import * as profileStacks from './manifest/profileStacks';
import * as recipeStacks from './manifest/recipeStacks';
import * as rootStacks from './manifest/rootStacks';
import * as searchStacks from './manifest/searchStacks';
import * as shopStacks from './manifest/shopStacks';
import type { Route } from './route';

/** The whole tree of screens: every stack by name. */
export const STACKS = {
  ...rootStacks,
  ...searchStacks,
  ...shopStacks,
  ...ecommerceStacks,
  ...listStacks,
  ...recipeStacks,
  ...mobilityStacks,
  ...paymentStacks,
  ...documentStacks,
  ...profileStacks,
  ...debugStacks,
};

/**
 * Follows from the table, so a stack needs no second entry to have a type. After renaming an
 * export, the type checker points to each place that still uses the old name, such as the values
 * in `NESTED_STACKS`. `ScreenOf` goes one step further and reads the literal routes, which works
 * because `defineStack` keeps them from widening to plain `Route`.
 */
export type StackName = keyof typeof STACKS;

/** The screens that stand in a stack. */
export type ScreenOf<Name extends StackName> = (typeof STACKS)[Name]['screens'][number]['route'];

/** The routes that show a stack in place of a screen. */
export const NESTED_STACKS = {
  // Tabs
  HOME_NAVIGATOR: 'HomeNavigator',
  SHOPS_NAVIGATOR: 'ShopsNavigator',
  SHOPPING_LIST_NAVIGATOR: 'ShoppingListNavigator',
  PROFILE_NAVIGATOR: 'ProfileNavigator',
  DEBUG_NAVIGATOR: 'DebugNavigator',
  // Account
  MODAL_NAVIGATOR: 'ModalNavigator',
  REGISTER_NAVIGATOR: 'RegisterNavigator',
  HOME_PROFILE_NAVIGATOR: 'ProfileNavigator',
  MODAL_LOGGED_IN_PREFERRED_PHONE_SCREEN: 'PreferredPhoneNavigator',
  NEWSLETTER_NAVIGATOR: 'NewsletterNavigator',
  NOTIFICATION_INBOX_NAVIGATOR: 'NotificationInboxNavigator',
  PROFILE_PRIVACY_MY_DATA_RIGHT_OF_ACCESS: 'RightOfAccessNavigator',
  // Search
  TRANSVERSAL_SEARCH_NAVIGATOR: 'TransversalSearchNavigator',
  MODAL_TRANSVERSAL_SEARCH_NAVIGATOR: 'ModalTransversalSearchNavigator',
  TRANSVERSAL_BARCODE_NAVIGATOR: 'TransversalBarcodeNavigator',
  MODAL_TRANSVERSAL_BARCODE_NAVIGATOR: 'TransversalBarcodeNavigator',
  MODAL_DKM_BARCODE_NAVIGATOR: 'DKMBarcodeNavigator',
  MODAL_PEKTO_BARCODE_NAVIGATOR: 'PektoBarcodeNavigator',
  MODAL_RILO_BARCODE_NAVIGATOR: 'RiloBarcodeNavigator',
  RILO_PRODUCT_SEARCH_NAVIGATOR: 'RiloProductSearchNavigator',
  MODAL_DKM_PRODUCT_FILTER_NAVIGATOR: 'DKMProductFilterNavigator',
  MODAL_PEKTO_PRODUCT_FILTER_NAVIGATOR: 'PektoProductFilterNavigator',
  MODAL_DKM_PROMOTIONS_FILTER_NAVIGATOR: 'DKMPromotionsFilterNavigator',
  // Shops
  DKM_NAVIGATOR: 'DKMNavigator',
  RILO_NAVIGATOR: 'RiloNavigator',
  MODAL_DKM_ASSORTMENT_NAVIGATOR: 'DKMAssortmentNavigator',
  MODAL_DKM_STORE_NAVIGATOR: 'DKMStoreNavigator',
  MODAL_RILO_STORE_NAVIGATOR: 'RiloStoreNavigator',
  MODAL_STORE_AND_STATION_FINDER_FILTER_NAVIGATOR: 'StoreAndStationFinderFilterStack',
  // E-commerce
  PEKTO_NAVIGATOR: 'PektoNavigator',
  MODAL_PEKTO_ASSORTMENT_NAVIGATOR: 'PektoAssortmentNavigator',
  MODAL_PEKTO_ONBOARDING_NAVIGATOR: 'PektoOnboardingNavigator',
  MODAL_PEKTO_CHECKOUT_NAVIGATOR: 'PektoCheckoutNavigator',
  MODAL_PEKTO_UNAVAILABLE_PRODUCTS_NAVIGATOR: 'PektoUnavailableProductsNavigator',
  MODAL_SHOPPING_LIST_TO_BASKET_NAVIGATOR: 'ShoppingListToBasketNavigator',
  // Lists and favourites
  MODAL_DKM_TRANSVERSAL_LIST_TO_DKM_LIST_NAVIGATOR: 'TransversalListToDkmListNavigator',
  FAVORITES_NAVIGATOR: 'FavoritesNavigator',
  MODAL_FAVORITES_NAVIGATOR: 'FavoritesNavigator',
  DKM_FAVORITES_NAVIGATOR: 'FavoritesNavigator',
  PEKTO_FAVORITES_NAVIGATOR: 'FavoritesNavigator',
  RILO_FAVORITES_NAVIGATOR: 'FavoritesNavigator',
  // Recipes
  RECIPES_NAVIGATOR: 'RecipesNavigator',
  DKM_RECIPES_NAVIGATOR: 'RecipesNavigator',
  PEKTO_RECIPES_NAVIGATOR: 'RecipesNavigator',
  RILO_RECIPES_NAVIGATOR: 'RecipesNavigator',
  RECIPES_MEALPLANNER_NAVIGATOR: 'MealplannerNavigator',
  MODAL_RECIPES_SEARCH_FILTER_NAVIGATOR: 'RecipesSearchFilterNavigator',
  INGREDIENTS_TO_BASKET_NAVIGATOR: 'IngredientsToBasketNavigator',
  MODAL_INGREDIENTS_TO_BASKET_NAVIGATOR: 'IngredientsToBasketNavigator',
  INGREDIENTS_TO_SHOPPING_LIST_NAVIGATOR: 'IngredientsToShoppingListNavigator',
  MODAL_INGREDIENTS_TO_SHOPPING_LIST_NAVIGATOR: 'IngredientsToShoppingListNavigator',
  // Fuel, charging and payment
  MODAL_ENERGY_STATION_NAVIGATOR: 'EnergyStationNavigator',
  MOBILITY_ONBOARDING_NAVIGATOR: 'MobilityOnboardingNavigator',
  MOBILITY_OVERVIEW_NAVIGATOR: 'MobilityOverviewNavigator',
  FUELLING_NAVIGATOR: 'FuellingNavigator',
  FUELLING_V1_NAVIGATOR: 'FuellingV1Navigator',
  CHARGING_NAVIGATOR: 'ChargingNavigator',
  PAYMENTS_NAVIGATOR: 'PaymentsNavigator',
  // Documents
  RECEIPTS_NAVIGATOR: 'ReceiptsNavigator',
  WARRANTIES_NAVIGATOR: 'WarrantiesNavigator',
  MODAL_FILTER_NAVIGATOR: 'FilterNavigator',
  GIFT_CARDS_NAVIGATOR: 'GiftCardsNavigator',
  MODAL_ADD_GIFT_CARD_NAVIGATOR: 'AddGiftCardsNavigator',
  PURCHASE_STATISTICS_NAVIGATOR: 'PurchaseStatisticsNavigator',
} as const satisfies Partial<Record<Route, StackName>>;

/**
 * `NESTED_STACKS` has literal keys for some routes only, so it can't be indexed with just any
 * `Route`. The cast widens it to all routes with an optional name, which makes the missing case
 * visible to callers: `DKM_FAVORITES_NAVIGATOR` gives `FavoritesNavigator`, while `DEBUG_AUTH`
 * gives undefined. `holdsStack` builds on this and adds the one route that holds the tabs and so
 * has no single stack to name.
 */
export const findNestedStack = (route: Route): StackName | undefined =>
  (NESTED_STACKS as { readonly [Name in Route]?: StackName })[route];

/** Also the tabs. */
export const holdsStack = (route: Route): boolean =>
  findNestedStack(route) !== undefined || route === 'LOGGED_IN_APP_NAVIGATOR';
