import { useQueryClient } from '@tanstack/react-query';
import { useSetUserError } from '@/app/store/useUserError';
import { type NewMeal, planMeal } from './planMeal';
import { MEALPLANNING_KEYS } from './queryKeys';

/** Plans something new, and tells with these words when that fails. */
export function usePlanMeal(errorMessage: string) {
  const client = useQueryClient();
  const setUserError = useSetUserError();
  return (meal: NewMeal) => {
    const plan = client.getQueryData(MEALPLANNING_KEYS.mealPlanOverview)?.mealplanOverview ?? [];
    const { answer } = planMeal({ ...meal, known: plan.map(({ id }) => id) });
    answer.catch((error: unknown) =>
      setUserError({ error, message: errorMessage, tracking: { topic: 'mealplanner' } }),
    );
    return answer;
  };
}
