/*
 * Reads the meals of the past and turns the answer, one list per period, into sections in the
 * order of `PERIODS`.
 */
import type { MealplanHistoryQuery } from '@/api/schema';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { mealplanHistoryDocument } from '../operations';
import { MEALPLANNING_KEYS } from './queryKeys';

const PERIODS = ['pastWeek', 'pastMonth', 'moreThanMonth'] as const;

const select = ({ mealplanHistory }: MealplanHistoryQuery) =>
  PERIODS.flatMap((type) => {
    // A period that is null or empty gives no section: with only `pastMonth` filled, the result is
    // one section.
    const data = mealplanHistory?.[type] ?? [];
    return data.length > 0 ? [{ type, data }] : [];
  });

/** What was planned before today, by how long ago that is. */
export function useMealplanHistory() {
  const { data, isPending, isError, refetch } = useCreateQuery({
    document: mealplanHistoryDocument,
    queryKey: MEALPLANNING_KEYS.mealplanHistory,
    select,
  });
  // A failed reload doesn't count while older data can still be shown.
  return { isPending, hasFailed: isError && !data, refetch, sections: data ?? NOTHING };
}

const NOTHING: never[] = [];
