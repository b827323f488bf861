/*
 * Registers the screens and frames of the recipes feature and declares the parameters its routes
 * take. The map ties each route name to a function that imports the component's module, and the
 * declaration lets navigate and useRoute check what is passed under such a name. The two parts are
 * joined by the route name alone, so renaming a route means changing both. Imports from other
 * features are types only and vanish when compiled, so this module doesn't load those features
 * just by being loaded.
 */
import type { ComponentProps } from 'react';
import type { RecipeSummaryFragment } from '@/api/schema';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { FeatureScreens, Frame } from '@/navigation/registry';
import type {
  PektoBasketItem,
  PektoDeliveryAddress,
  PektoHandoverPoint,
} from '@/features/ecommerce/basket';
import type { OrderMethod } from '@/features/ecommerce/toBasket';
import type { ShoppingListItem } from '@/features/lists';
import type { PektoProposal, StoreProposal } from './productize/productizedIngredients';
import type { ShoppingListType } from './productize/useRecipesProductizeShoppingListIngredients';
import type { RecipeFacet } from './search/recipeFilters';
import type { RecipesSubject } from './search/useFilteredRecipes';

/**
 * Interfaces of the same name merge, so these routes are added to those declared elsewhere. A type
 * alias couldn't be extended like this.
 */
declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    /**
     * The union with undefined lets the screen be opened without parameters. Its reader therefore
     * falls back to an empty object and takes both flags as false.
     */
    RECIPES_SEARCH_SCREEN:
      | {
          shouldFilterByFavoriteRecipeIds?: boolean;
          /** For who pressed a search bar; others came to look around. */
          opensKeyboard?: boolean;
        }
      | undefined;
    /**
     * Carries the whole search the filters apply to: term, shop and whether only favourites count.
     * The filter screens count recipes with it.
     */
    RECIPES_SEARCH_FILTER_SEARCH_SCREEN: RecipesSubject;
    /**
     * Takes the facet itself, not just its id, so that the next screen has its label and entries
     * at once, without waiting for a search.
     */
    RECIPES_SEARCH_FILTER_SUBCATEGORY_SCREEN: RecipesSubject & { selectedFilter: RecipeFacet };
    /**
     * The ids say which recipes to list; title and trackingList may be left out.
     */
    RECIPES_LIST: { recipeIds: string[]; title?: string; trackingList?: string };
    MEALPLANNER_OVERVIEW: { selectedDate?: string } | undefined;
    /**
     * All fields are optional because the screen is opened in two ways: with the ingredients at
     * the start, and with a swapped product on the way back.
     */
    INGREDIENTS_TO_PEKTO_BASKET_STEPS_SCREEN: {
      /** As the recipe writes them, for the chosen number of servings. */
      ingredients?: string[];
      /** Both come back from the alternatives. */
      swappedIngredientName?: string;
      swappedProduct?: PektoProposal;
    };
    /**
     * The name tells which ingredient the alternatives are for, and returns as
     * swappedIngredientName.
     */
    INGREDIENTS_TO_PEKTO_BASKET_PRODUCT_SWAP_SCREEN: {
      ingredientName: string;
      /** None while the ingredient is left out. */
      productInBasket?: PektoBasketItem;
    };
    /**
     * Has the same two ways in as the basket steps, but also needs to know the list, and its
     * swapped product is a store's proposal.
     */
    INGREDIENTS_TO_SHOPPING_LIST_STEPS_SCREEN: ListForIngredients & {
      ingredients?: string[];
      swappedIngredientName?: string;
      swappedProduct?: StoreProposal;
    };
    INGREDIENTS_TO_SHOPPING_LIST_PRODUCT_SWAP_SCREEN: ListForIngredients & {
      ingredientName: string;
      /**
       * Left out when the list has no product for this ingredient.
       */
      productInDkmList?: ShoppingListItem;
    };
    /**
     * Needs nothing but the list, since here no product has failed.
     */
    INGREDIENTS_TO_SHOPPING_LIST_CONVERSION_SUCCESS_SCREEN: ListForIngredients;
    INGREDIENTS_TO_SHOPPING_LIST_CONVERSION_SOME_FAILED_SCREEN: ListForIngredients & {
      /**
       * The products that couldn't be put on the list.
       */
      failedProducts: string[];
      /**
       * Needed beside failedProducts, because a list of failures alone can't tell whether anything
       * else was added.
       */
      isNothingAdded: boolean;
    };
    INGREDIENTS_CONVERSION_SUCCESS_SCREEN: OrderedIngredients;
    /**
     * Extends the parameters of the success screen, so both results can show the same order
     * details.
     */
    INGREDIENTS_CONVERSION_SOME_FAILED_SCREEN: OrderedIngredients & { failedProducts: string[] };
  }
}

/** Where a recipe's products are now; all but the first two are those of a reopened order. */
type OrderedIngredients = {
  orderMethod: OrderMethod;
  totalPrice: number;
  /**
   * This and the two fields below accept null as well as undefined, so values that may be null can
   * be passed on without converting them.
   */
  amendableUntil?: string | null;
  orderHandoverPoint?: PektoHandoverPoint | null;
  orderDeliveryAddress?: PektoDeliveryAddress | null;
};

/**
 * The intersections above put both fields in every shopping list route, so the chosen list travels
 * from step to step in the parameters. Each navigation between these screens has to pass it on.
 */
export type ListForIngredients = {
  shoppingListType: ShoppingListType;
  /** Empty: the customer's list of the main brand. */
  shoppingListId: string;
};

/** A recipe is opened with what its tile knows, or by a link with its id alone. */
export type RecipeDetailParameters = { recipeSummary?: RecipeSummaryFragment; recipeId?: string };

/**
 * Success and partial failure live in one module. Sharing the import keeps its path in one place,
 * while each route picks its own export.
 */
const basketResults = () => import('./toBasket/IngredientsToBasketResultScreens');
/**
 * The same for the two results of adding to a shopping list.
 */
const listResults = () => import('./toList/IngredientsToShoppingListResultScreens');

/**
 * Each import() sits inside a function, so a module is requested only when that function is
 * called. The modules have named exports, hence the then() that picks the component. The key must
 * be the exact route name used in navigate calls and, where the route has parameters, in the
 * declaration above. Frames are the components around a nested stack, which is why they are typed
 * with the props of Frame.
 */
export const screens: FeatureScreens = {
  screens: {
    RECIPES_HOME: lazyScreen(() =>
      import('./home/RecipesHomeScreen').then((file) => file.RecipesHomeScreen),
    ),
    RECIPES_ONBOARDING: lazyScreen(() =>
      import('./onboarding/RecipesOnboardingScreen').then((file) => file.RecipesOnboardingScreen),
    ),
    RECIPES_WEEKLY_MENU: lazyScreen(() =>
      import('./weeklyMenu/RecipesWeeklyMenuScreen').then((file) => file.RecipesWeeklyMenuScreen),
    ),
    RECIPES_LIST: lazyScreen(() =>
      import('./list/RecipesListScreen').then((file) => file.RecipesListScreen),
    ),
    RECIPES_SEARCH_SCREEN: lazyScreen(() =>
      import('./search/RecipesSearchScreen').then((file) => file.RecipesSearchScreen),
    ),
    RECIPES_SEARCH_FILTER_SEARCH_SCREEN: lazyScreen(() =>
      import('./search/filters/RecipesSearchFilterSearchScreen').then(
        (file) => file.RecipesSearchFilterSearchScreen,
      ),
    ),
    RECIPES_SEARCH_FILTER_SUBCATEGORY_SCREEN: lazyScreen(() =>
      import('./search/filters/RecipesSearchFilterSubcategoryScreen').then(
        (file) => file.RecipesSearchFilterSubcategoryScreen,
      ),
    ),
    RECIPE_DETAIL: lazyScreen(() =>
      import('./detail/RecipeDetailScreen').then((file) => file.RecipeDetailScreen),
    ),
    MEALPLANNER_OVERVIEW: lazyScreen(() =>
      import('./mealPlanner/MealplannerHomeScreen').then((file) => file.MealplannerHomeScreen),
    ),
    MEALPLANNER_HISTORY: lazyScreen(() =>
      import('./mealPlanner/MealplannerHistoryScreen').then(
        (file) => file.MealplannerHistoryScreen,
      ),
    ),
    INGREDIENTS_TO_SHOPPING_LIST_STEPS_SCREEN: lazyScreen(() =>
      import('./toList/IngredientsToShoppingListStepsScreen').then(
        (file) => file.IngredientsToShoppingListStepsScreen,
      ),
    ),
    INGREDIENTS_TO_SHOPPING_LIST_PRODUCT_SWAP_SCREEN: lazyScreen(() =>
      import('./toList/IngredientsToShoppingListProductSwapScreen').then(
        (file) => file.IngredientsToShoppingListProductSwapScreen,
      ),
    ),
    INGREDIENTS_TO_SHOPPING_LIST_CONVERSION_SUCCESS_SCREEN: lazyScreen(() =>
      listResults().then((file) => file.IngredientsToShoppingListSuccessScreen),
    ),
    INGREDIENTS_TO_SHOPPING_LIST_CONVERSION_SOME_FAILED_SCREEN: lazyScreen(() =>
      listResults().then((file) => file.IngredientsToShoppingListSomeFailedScreen),
    ),
    INGREDIENTS_TO_PEKTO_BASKET_STEPS_SCREEN: lazyScreen(() =>
      import('./toBasket/IngredientsToBasketStepsScreen').then(
        (file) => file.IngredientsToBasketStepsScreen,
      ),
    ),
    INGREDIENTS_TO_PEKTO_BASKET_PRODUCT_SWAP_SCREEN: lazyScreen(() =>
      import('./toBasket/IngredientsToPektoBasketProductSwapScreen').then(
        (file) => file.IngredientsToPektoBasketProductSwapScreen,
      ),
    ),
    INGREDIENTS_CONVERSION_SUCCESS_SCREEN: lazyScreen(() =>
      basketResults().then((file) => file.IngredientsToBasketSuccessScreen),
    ),
    INGREDIENTS_CONVERSION_SOME_FAILED_SCREEN: lazyScreen(() =>
      basketResults().then((file) => file.IngredientsToBasketSomeFailedScreen),
    ),
  },
  frames: {
    RecipesSearchFilterNavigator: lazyScreen<ComponentProps<Frame>>(() =>
      import('./search/filters/RecipesSearchFilterFrame').then(
        (file) => file.RecipesSearchFilterFrame,
      ),
    ),
    IngredientsToShoppingListNavigator: lazyScreen<ComponentProps<Frame>>(() =>
      import('./toList/IngredientsToShoppingListFrame').then(
        (file) => file.IngredientsToShoppingListFrame,
      ),
    ),
    IngredientsToBasketNavigator: lazyScreen<ComponentProps<Frame>>(() =>
      import('@/features/ecommerce/toBasket').then((file) => file.ItemsToBasketFrame),
    ),
  },
};
