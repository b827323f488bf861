import { useQueryClient } from '@tanstack/react-query';
import { createQueryKey } from '@/app/cache/queryKeys';
import { useCreateMutation } from '@/app/cache/useCreateMutation';
import { useSetUserError } from '@/app/store/useUserError';
import { addRecipeMealDocument } from './operations';
import { useSelectedRecipeForProductisation } from './selectedRecipe';

const ADD_RECIPE_MEAL = createQueryKey({ name: 'addRecipeMeal' });
/** All that show the plan begin with one of these. */
const PLANS = ['mealPlanOverview', 'mealPlanWidget'];

/** Plans the recipe whose ingredients have just been ordered, on the day that is open in the weekly plan. */
export function useAddRecipeMealForProductisation({ errorMessage }: { errorMessage: string }) {
  const client = useQueryClient();
  const setUserError = useSetUserError();
  const {
    selectedRecipeForProductisation: recipe,
    servings,
    selectedDate,
  } = useSelectedRecipeForProductisation();
  const { mutate } = useCreateMutation({
    mutationKey: ADD_RECIPE_MEAL,
    document: addRecipeMealDocument,
    networkMode: 'always',
    onSuccess: () => PLANS.forEach((name) => void client.refetchQueries({ queryKey: [name] })),
    onError: (error) =>
      setUserError({ error, message: errorMessage, tracking: { topic: 'mealplanner' } }),
  });
  return {
    addRecipeMeal() {
      if (!recipe?.id) return;
      mutate({
        recipeId: recipe.id,
        servings: servings ?? 0,
        warehouses: [],
        calendarTimestamp: selectedDate?.toISOString(),
      });
    },
  };
}
