import { useQueryClient } from '@tanstack/react-query';
import { noop } from '@/app/helpers/functions';
import { isRecipeMeal } from './mealPlanner/plannedMeal';
import { isOnDay } from './mealPlanner/plannerDays';
import { MEALPLANNING_KEYS } from './mealPlanner/queryKeys';
import { usePlanMeal } from './mealPlanner/usePlanMeal';
import { getSelectedRecipeForProductisation, setPlannedOn } from './selectedRecipe';

/** Plans the recipe whose ingredients have just been added, on the day that is open in the weekly plan. */
export function useAddRecipeMealForProductisation({ errorMessage }: { errorMessage: string }) {
  const client = useQueryClient();
  const planMeal = usePlanMeal(errorMessage);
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
      const { id, name, duration, images } = recipe;
      void planMeal({
        recipe: { id, name, duration, images, imageUrl: images?.[0] ?? null, url: null },
        servings: servings ?? 0,
        calendarTimestamp: selectedDate?.toISOString(),
      }).then((meal) => setPlannedOn(meal?.calendarDateTime ?? null), noop);
    },
  };
}
