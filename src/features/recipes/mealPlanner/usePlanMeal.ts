/*
 * Sends a new meal to `planMeal`, along with the ids that the plan already holds.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useRequest } from '@/app/cache/useRequest';
import { useSetUserError } from '@/app/store/useUserError';
import { mealplanOverviewDocument } from '../operations';
import { type NewMeal, planMeal } from './planMeal';
import { MEALPLANNING_KEYS } from './queryKeys';

/** Plans something new, and tells with these words when that fails. */
export function usePlanMeal(errorMessage: string) {
  const client = useQueryClient();
  const setUserError = useSetUserError();
  const readPlan = useRequest(mealplanOverviewDocument);
  return async (meal: NewMeal) => {
    try {
      // The plan in the cache is taken first; a request goes out only when there is none.
      const plan = client.getQueryData(MEALPLANNING_KEYS.mealPlanOverview) ?? (await readPlan({}));
      const known = plan.mealplanOverview?.map(({ id }) => id) ?? [];
      // Without this `await`, a rejected answer would pass by the `catch`.
      return await planMeal({ ...meal, known }).answer;
    } catch (error) {
      setUserError({ error, message: errorMessage, tracking: { topic: 'mealplanner' } });
      // Thrown again, so the caller doesn't take the failure for a planned meal.
      throw error;
    }
  };
}
