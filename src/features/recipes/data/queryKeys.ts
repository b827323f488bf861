import type { InfiniteData } from '@tanstack/react-query';
import type {
  FavoriteRecipesIdsQuery,
  FavoriteRecipesQuery,
  RecipeDetailQuery,
  RecipesSearchByKeywordQuery,
  WeeklyMenuRecipesQuery,
} from '@/api/schema';
import { createQueryKey } from '@/app/cache/queryKeys';

const inLanguageWith =
  <Data>(name: string) =>
  (variables?: object) =>
    createQueryKey<Data>({ name, languageAware: true, variables });

export const RECIPES_DETAIL_KEYS = {
  recipeDetail: inLanguageWith<RecipeDetailQuery>('recipeDetail'),
};

/** The same name as the web shop empties when the customer changes its shop. */
export const RECIPES_LISTS_KEYS = {
  recipesSearchByKeyword:
    inLanguageWith<InfiniteData<RecipesSearchByKeywordQuery>>('recipesSearchByKeyword'),
};

export const RECIPES_FAVORITES_KEYS = {
  favoriteRecipeIds: inLanguageWith<FavoriteRecipesIdsQuery>('favoriteRecipeIds')(),
  favoriteRecipes: inLanguageWith<FavoriteRecipesQuery>('favoriteRecipes'),
};

export const RECIPES_AEM_KEYS = {
  weeklyMenuRecipes: inLanguageWith<WeeklyMenuRecipesQuery>('weeklyMenuRecipes')(),
};
