import type {
  MealplanHistoryQuery,
  MealplanOverviewQuery,
  MealplanWidgetQuery,
} from '@/api/schema';
import { createQueryKey } from '@/app/cache/queryKeys';

export const MEALPLANNING_KEYS = {
  mealPlanOverview: createQueryKey<MealplanOverviewQuery>({ name: 'mealplanOverview' }),
  mealPlanWidget: createQueryKey<MealplanWidgetQuery>({ name: 'mealplanWidget' }),
  mealplanHistory: createQueryKey<MealplanHistoryQuery>({ name: 'mealplanHistory' }),
  addRecipeMeal: createQueryKey({ name: 'addRecipeMeal' }),
  addTextItem: createQueryKey({ name: 'addTextItem' }),
};
