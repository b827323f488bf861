/*
 * Reads the current plan and passes it on with the state of its request; a plan that is null
 * becomes an empty list.
 */
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { mealplanOverviewDocument } from '../operations';
import { MEALPLANNING_KEYS } from './queryKeys';

/** What is planned from today on. */
export function useMealplanOverview() {
  const { data, isPending, isError, refetch } = useCreateQuery({
    document: mealplanOverviewDocument,
    queryKey: MEALPLANNING_KEYS.mealPlanOverview,
  });
  return {
    isPending,
    hasFailed: isError && !data,
    refetch,
    mealPlanning: data?.mealplanOverview ?? NOTHING,
  };
}

/**
 * One constant array, so its reference stays equal between renders.
 */
const NOTHING: never[] = [];
