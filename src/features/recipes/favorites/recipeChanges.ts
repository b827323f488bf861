/*
 * Describes how a recipe becomes a favourite or stops being one: the request to send, the cached
 * data that it outdates and how the cached ids look with the change in them.
 */
import { defineChange } from '@/app/cache/changes/defineChange';
import { RECIPES_FAVORITES_KEYS } from '../data/queryKeys';
import { markRecipeAsFavoriteDocument, unmarkRecipeAsFavoriteDocument } from '../operations';

type SetFavoriteRecipe = { recipeId: string; name: string; isFavorite: boolean };

/** Marks a recipe as a favourite, or no longer. */
export const setFavoriteRecipe = defineChange<SetFavoriteRecipe>({
  name: 'recipes.setFavorite',
  lastWins: true,
  touches: ({ recipeId }) => [recipeId],
  describe: ({ name }) => name,
  send: ({ recipeId, isFavorite }, { request }) =>
    isFavorite
      ? request(markRecipeAsFavoriteDocument, { recipeId })
      : request(unmarkRecipeAsFavoriteDocument, { recipeId }),
  outdates: () => [RECIPES_FAVORITES_KEYS.favoriteRecipes()],
}).showIn(RECIPES_FAVORITES_KEYS.favoriteRecipeIds, (data, { recipeId, isFavorite }) => {
  const nodes = data.favoriteRecipes?.nodes ?? [];
  const others = nodes.filter((node) => node?.id !== recipeId);
  // Having fewer others than nodes means the recipe was in the list. If that already equals the
  // wish, the same data object goes back untouched, so marking twice adds no second entry.
  if (others.length < nodes.length === isFavorite) return data;
  return {
    favoriteRecipes: {
      ...data.favoriteRecipes,
      nodes: isFavorite ? [{ id: recipeId }, ...others] : others,
    },
  };
});
