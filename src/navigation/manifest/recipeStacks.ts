/*
 * Describes the recipe screens and the flows that branch off them: search filters, the meal
 * planner, and moving ingredients to a basket or a shopping list. The main stack reaches those
 * flows through navigator entries with hidden headers, so each flow decides on its own header. The
 * two ingredient flows also have MODAL_ routes in the modal stack, so a change to their steps can
 * matter outside the recipe area.
 */
import { defineStack } from './definitions';

/**
 * Onboarding is listed first, so initial is needed to open on RECIPES_HOME. The filter entry is a
 * modal that moves vertically, unlike its neighbours.
 */
export const RecipesNavigator = defineStack({
  id: 'recipes',
  isNative: true,
  initial: 'RECIPES_HOME',
  screens: [
    { route: 'RECIPES_ONBOARDING', header: 'hidden' },
    { route: 'RECIPES_HOME', title: 'Recipes.Home.FeatureTitle' },
    { route: 'RECIPE_DETAIL', header: 'hidden' },
    { route: 'INGREDIENTS_TO_BASKET_NAVIGATOR', header: 'hidden' },
    { route: 'INGREDIENTS_TO_SHOPPING_LIST_NAVIGATOR', header: 'hidden' },
    { route: 'RECIPES_MEALPLANNER_NAVIGATOR', header: 'hidden' },
    { route: 'WEBVIEW_SCREEN' },
    { route: 'RECIPES_SEARCH_SCREEN' },
    { route: 'RECIPES_LIST' },
    { route: 'RECIPES_WEEKLY_MENU', title: 'Recipes.WeeklyMenu.FeatureTitle', header: 'plain' },
    {
      route: 'MODAL_RECIPES_SEARCH_FILTER_NAVIGATOR',
      header: 'hidden',
      presentation: 'modal',
      transition: 'vertical',
    },
  ],
  soon: ['RECIPE_DETAIL', 'RECIPES_SEARCH_SCREEN'],
});

/**
 * The search filter is a modal, and the subcategory screen sets no presentation of its own.
 */
export const RecipesSearchFilterNavigator = defineStack({
  screens: [
    { route: 'RECIPES_SEARCH_FILTER_SEARCH_SCREEN', presentation: 'modal' },
    { route: 'RECIPES_SEARCH_FILTER_SUBCATEGORY_SCREEN' },
  ],
  soon: ['RECIPES_SEARCH_FILTER_SUBCATEGORY_SCREEN'],
});

/**
 * Has the same id, 'recipes', as the main recipe stack, so that id alone doesn't tell the two
 * apart.
 */
export const MealplannerNavigator = defineStack({
  id: 'recipes',
  isNative: true,
  screens: [
    { route: 'MEALPLANNER_OVERVIEW', title: 'Home.MealPlanner.Title' },
    { route: 'MEALPLANNER_HISTORY', title: 'Mealplanner.History.Title' },
  ],
});

/**
 * Screens get a 'plain' header unless they say otherwise, and the two result screens hide it. Here
 * soon names the success screen.
 */
export const IngredientsToBasketNavigator = defineStack({
  header: 'plain',
  screens: [
    {
      route: 'INGREDIENTS_TO_PEKTO_BASKET_STEPS_SCREEN',
      title: 'Recipe.Detail.Tabs.Ingredients.AddToList.Pekto.ScreenTitle',
      presentation: 'modal',
    },
    { route: 'PEKTO_SELECT_HANDOVER_POINT_SCREEN', presentation: 'modal' },
    {
      route: 'PEKTO_HOME_DELIVERY_ALTERNATIVE_ADDRESS_SCREEN',
      title: 'pekto:HomeDelivery.SelectHomeDelivery.AlternativeAddress.Title',
    },
    { route: 'INGREDIENTS_TO_PEKTO_BASKET_PRODUCT_SWAP_SCREEN' },
    { route: 'INGREDIENTS_CONVERSION_SUCCESS_SCREEN', header: 'hidden' },
    { route: 'INGREDIENTS_CONVERSION_SOME_FAILED_SCREEN', header: 'hidden' },
  ],
  soon: ['INGREDIENTS_CONVERSION_SUCCESS_SCREEN'],
});

/**
 * Follows the steps of the basket flow, without its delivery screens.
 */
export const IngredientsToShoppingListNavigator = defineStack({
  header: 'plain',
  screens: [
    {
      route: 'INGREDIENTS_TO_SHOPPING_LIST_STEPS_SCREEN',
      title: 'Recipe.Detail.Tabs.Ingredients.AddToList.ShoppingList.ScreenTitle',
      presentation: 'modal',
    },
    { route: 'INGREDIENTS_TO_SHOPPING_LIST_PRODUCT_SWAP_SCREEN' },
    { route: 'INGREDIENTS_TO_SHOPPING_LIST_CONVERSION_SUCCESS_SCREEN', header: 'hidden' },
    { route: 'INGREDIENTS_TO_SHOPPING_LIST_CONVERSION_SOME_FAILED_SCREEN', header: 'hidden' },
  ],
  // Who loses the connection on the way still has to hear what became of it.
  soon: ['INGREDIENTS_TO_SHOPPING_LIST_CONVERSION_SOME_FAILED_SCREEN'],
});
