/*
 * Looks up the recipes of a landing page block by their ids, without a keyword, for the active
 * warehouse. A press on a tile opens the recipe through useOpenRecipe.
 */
import {
  RecipesSwimlane,
  useRecipesActiveWarehouse,
  useRecipesSearchByKeyword,
} from '@/features/recipes';
import { useOpenRecipe } from '../home/useOpenRecipe';

export function PektoLandingPageRecipes({
  title,
  recipeIds,
}: {
  title: string;
  recipeIds: string[];
}) {
  const openRecipe = useOpenRecipe();
  const warehouse = useRecipesActiveWarehouse();
  const { recipes, isLoading } = useRecipesSearchByKeyword({ warehouse, recipeIds });
  return (
    <RecipesSwimlane
      title={title}
      recipes={recipes}
      isLoading={isLoading}
      onPressRecipeTile={openRecipe}
      trackingList="new recipes"
    />
  );
}
