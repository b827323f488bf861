import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useTranslation } from '@/i18n/useTranslation';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { useFavoriteRecipeActions } from './favorites/useFavoriteRecipeActions';
import { useFavoriteRecipeIds } from './favorites/useFavoriteRecipeIds';
import { getSelectedRecipeForProductisation } from './selectedRecipe';
import { useAddRecipeMealForProductisation } from './useAddRecipeMealForProductisation';

/** Who buys for a recipe will cook it: it goes on the weekly plan, or among the favourites where there is none. */
export function useRememberRecipe() {
  const { t } = useTranslation();
  const isRegistered = useIsUserRegistered();
  const isPlanned = useFeatureFlag('mealplanner');
  const { favoriteRecipeIds = [] } = useFavoriteRecipeIds();
  const { handleAddRecipeToFavorites } = useFavoriteRecipeActions();
  const { addRecipeMeal } = useAddRecipeMealForProductisation({
    errorMessage: t('Recipe.Detail.Tabs.Ingredients.AddToList.SuccessScreen.AddMealErrorMessage'),
  });
  return () => {
    const { selectedRecipeForProductisation: recipe } = getSelectedRecipeForProductisation();
    if (!isRegistered || !recipe) return;
    if (isPlanned) addRecipeMeal();
    else
      handleAddRecipeToFavorites({
        recipe,
        isFavorite: favoriteRecipeIds.includes(recipe.id),
        automaticEvent: true,
      });
  };
}
