/*
 * Builds the handler for the button that leaves the success flow, which reports the press and then
 * navigates.
 */
import { useCallback } from 'react';
import { trackIngredientsAddedToBasket } from '../recipeEvents';
import { useSelectedRecipeForProductisation } from '../selectedRecipe';
import { returnToRecipes } from './returnToRecipes';

/** Back to where the recipe was found: the weekly plan or the recipes. */
export function useTertiaryBackAction({ tertiaryButtonLabel }: { tertiaryButtonLabel: string }) {
  const { fromMealplanner } = useSelectedRecipeForProductisation();
  // The event goes out before the navigation starts. The label is a dependency because it is sent
  // along as the pressed button's text.
  const goBack = useCallback(() => {
    trackIngredientsAddedToBasket({
      interactionName: 'click: return to recipes',
      buttonLabel: tertiaryButtonLabel,
    });
    returnToRecipes(fromMealplanner ? 'RECIPES_MEALPLANNER_NAVIGATOR' : 'RECIPES_HOME');
  }, [fromMealplanner, tertiaryButtonLabel]);
  return { goBack };
}
