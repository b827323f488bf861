/*
 * Tracks the press and then returns to the place the recipe came from, as noted in the selected
 * recipe.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { trackIngredientsAddedToBasket } from '../recipeEvents';
import { useSelectedRecipeForProductisation } from '../selectedRecipe';

/** Back to where the recipe was found: the weekly plan or the recipes. */
export function useTertiaryBackAction({ tertiaryButtonLabel }: { tertiaryButtonLabel: string }) {
  const navigation = useNavigation();
  const { fromMealplanner } = useSelectedRecipeForProductisation();
  const goBack = useCallback(() => {
    // The label is the translated text, so it differs by language and by origin, while the
    // interaction name stays the same for both targets.
    trackIngredientsAddedToBasket({
      interactionName: 'click: return to recipes',
      buttonLabel: tertiaryButtonLabel,
    });
    if (fromMealplanner) navigation.navigate('RECIPES_MEALPLANNER_NAVIGATOR');
    else navigation.navigate('RECIPES_HOME');
  }, [fromMealplanner, navigation, tertiaryButtonLabel]);
  return { goBack };
}
