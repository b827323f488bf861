import { useQueryClient } from '@tanstack/react-query';
import { useSetUserError } from '@/app/store/useUserError';
import { isRecipeMeal } from './mealPlanner/plannedMeal';
import { isOnDay } from './mealPlanner/plannerDays';
import { MEALPLANNING_KEYS } from './mealPlanner/queryKeys';
import { usePlanMeal } from './mealPlanner/usePlanMeal';
import { addRecipeMealDocument } from './operations';
import { getSelectedRecipeForProductisation, setPlannedOn } from './selectedRecipe';

/** Plans the recipe whose ingredients have just been added, on the day that is open in the weekly plan. */
export function useAddRecipeMealForProductisation({ errorMessage }: { errorMessage: string }) {
  const client = useQueryClient();
  const setUserError = useSetUserError();
  const { mutate } = usePlanMeal({
    mutationKey: MEALPLANNING_KEYS.addRecipeMeal,
    document: addRecipeMealDocument,
    readMeal: ({ addRecipeMeal }) => addRecipeMeal,
    isLike: (meal, { recipeId }) => isRecipeMeal(meal) && meal.recipe?.id === recipeId,
    onPlanned: (meal) => setPlannedOn(meal?.calendarDateTime ?? null),
    onError: (error) =>
      setUserError({ error, message: errorMessage, tracking: { topic: 'mealplanner' } }),
  });
  return {
    addRecipeMeal() {
      const {
        selectedRecipeForProductisation: recipe,
        servings,
        fromMealplanner,
        selectedDate,
      } = getSelectedRecipeForProductisation();
      if (!recipe?.id) return;
      // Who buys for a meal of the plan doesn't want to eat it twice.
      const plan = client.getQueryData(MEALPLANNING_KEYS.mealPlanOverview)?.mealplanOverview;
      const planned = plan?.find(
        (meal) =>
          isRecipeMeal(meal) &&
          meal.recipe?.id === recipe.id &&
          isOnDay(meal, selectedDate ?? new Date()),
      );
      if (fromMealplanner && planned) return setPlannedOn(planned.calendarDateTime);
      mutate({
        recipeId: recipe.id,
        servings: servings ?? 0,
        warehouses: [],
        calendarTimestamp: selectedDate?.toISOString(),
      });
    },
  };
}
