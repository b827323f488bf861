import type {
  MealplanHistoryQuery,
  MealplanOverviewQuery,
  MealplanWidgetQuery,
} from '@/api/schema';
import { createQueryKey } from '@/app/cache/queryKeys';

/** The recipes of a plan come with their names. */
const inLanguage = <Data>(name: string) => createQueryKey<Data>({ name, languageAware: true });

export const MEALPLANNING_KEYS = {
  mealPlanOverview: inLanguage<MealplanOverviewQuery>('mealplanOverview'),
  mealPlanWidget: inLanguage<MealplanWidgetQuery>('mealplanWidget'),
  mealplanHistory: inLanguage<MealplanHistoryQuery>('mealplanHistory'),
};
