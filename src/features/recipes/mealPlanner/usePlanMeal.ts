import { type MutationKey, useMutation, useQueryClient } from '@tanstack/react-query';
import { doOnce } from '@/app/cache/doOnce';
import { type OperationDocument, useRequest } from '@/app/cache/useRequest';
import { mealplanOverviewDocument } from '../operations';
import { refreshPlan } from './mealChanges';
import type { PlannedMeal } from './plannedMeal';
import { isOnDay } from './plannerDays';
import { MEALPLANNING_KEYS } from './queryKeys';

type Planned = { calendarDateTime: string };

type Options<Data, Meal> = {
  mutationKey: MutationKey;
  document: OperationDocument<Data, Meal>;
  readMeal: (data: Data) => Planned | null;
  /** Whether a meal of the plan is the wanted one, or another like it. */
  isLike: (planned: PlannedMeal, wanted: Meal) => boolean;
  onPlanned?: (planned: Planned | null) => void;
  onError: (error: unknown) => void;
};

/** Plans something new, once: after a lost answer the plan tells whether it has joined it. */
export function usePlanMeal<Data, Meal extends { calendarTimestamp?: string | null }>({
  mutationKey,
  document,
  readMeal,
  isLike,
  onPlanned,
  onError,
}: Options<Data, Meal>) {
  const client = useQueryClient();
  const plan = useRequest(document);
  const readPlan = useRequest(mealplanOverviewDocument);
  return useMutation({
    mutationKey,
    mutationFn: (wanted: Meal) => {
      const day = wanted.calendarTimestamp ? new Date(wanted.calendarTimestamp) : new Date();
      const before = client.getQueryData(MEALPLANNING_KEYS.mealPlanOverview)?.mealplanOverview;
      const find = async () =>
        (await readPlan({})).mealplanOverview?.find(
          (meal) =>
            isLike(meal, wanted) &&
            isOnDay(meal, day) &&
            !before?.some((known) => known.id === meal.id),
        );
      return doOnce<Planned | null>(async () => readMeal(await plan(wanted)), find);
    },
    onSuccess: onPlanned,
    onError,
    // Whoever sees a free day after all would plan it again.
    onSettled: () => refreshPlan(client),
  });
}
