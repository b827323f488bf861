/*
 * Builds the cache keys of the recipe queries, typed with the data found under them. Keys that end
 * in a second call are finished and carry no variables. The others stay functions, to be called
 * with the variables of a query, so that different variables get entries of their own.
 */
import type { InfiniteData } from '@tanstack/react-query';
import type {
  FavoriteRecipesIdsQuery,
  FavoriteRecipesQuery,
  RecipeDetailQuery,
  RecipesSearchByKeywordQuery,
  RecipesSearchFiltersQuery,
  RecipesSearchSuggestionsQuery,
  WeeklyMenuRecipesQuery,
} from '@/api/schema';
import { createQueryKey } from '@/app/cache/queryKeys';

/**
 * Takes its arguments in two steps: the data type and the name are fixed here once, and the
 * variables follow later or not at all.
 */
const inLanguageWith =
  <Data>(name: string) =>
  (variables?: object) =>
    createQueryKey<Data>({ name, languageAware: true, variables });

export const RECIPES_DETAIL_KEYS = {
  recipeDetail: inLanguageWith<RecipeDetailQuery>('recipeDetail'),
};

/** The web shop empties the first two, by their names, when the customer changes its shop. */
export const RECIPES_SEARCH_KEYS = {
  recipesSearchByKeyword:
    inLanguageWith<InfiniteData<RecipesSearchByKeywordQuery>>('recipesSearchByKeyword'),
  recipesSearchSuggestions: inLanguageWith<RecipesSearchSuggestionsQuery>(
    'recipesSearchSuggestions',
  ),
  recipesSearchFilters: inLanguageWith<RecipesSearchFiltersQuery>('recipesSearchFilters')(),
};

export const RECIPES_FAVORITES_KEYS = {
  favoriteRecipeIds: inLanguageWith<FavoriteRecipesIdsQuery>('favoriteRecipeIds')(),
  favoriteRecipes: inLanguageWith<FavoriteRecipesQuery>('favoriteRecipes'),
};

export const RECIPES_AEM_KEYS = {
  weeklyMenuRecipes: inLanguageWith<WeeklyMenuRecipesQuery>('weeklyMenuRecipes')(),
};
