import type { RecipeSummaryFragment } from '@/api/schema';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { FeatureScreens } from '@/navigation/registry';

declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    RECIPES_SEARCH_SCREEN: { shouldFilterByFavoriteRecipeIds?: boolean } | undefined;
    RECIPES_LIST: { recipeIds: string[]; title?: string; trackingList?: string };
  }
}

/** A recipe is opened with what its tile knows, or by a link with its id alone. */
export type RecipeDetailParameters = { recipeSummary?: RecipeSummaryFragment; recipeId?: string };

export const screens: FeatureScreens = {
  screens: {
    RECIPES_HOME: lazyScreen(() =>
      import('./home/RecipesHomeScreen').then((file) => file.RecipesHomeScreen),
    ),
    RECIPES_LIST: lazyScreen(() =>
      import('./list/RecipesListScreen').then((file) => file.RecipesListScreen),
    ),
    RECIPE_DETAIL: lazyScreen(() =>
      import('./detail/RecipeDetailScreen').then((file) => file.RecipeDetailScreen),
    ),
  },
};
