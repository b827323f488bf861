import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useToday } from '@/app/dates/useToday';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { mealplanWidgetDocument } from '../operations';
import { isOnDay, listDays, TOTAL_MEALPLANNER_DAYS } from './plannerDays';
import { MEALPLANNING_KEYS } from './queryKeys';

/** For the card that leads to the planner. It shows as soon as anything is planned, even on a later day. */
export function useMealplanWidget() {
  const isOn = useFeatureFlag('mealplanner');
  const isRegistered = useIsUserRegistered();
  const widgetDays = listDays(useToday(), TOTAL_MEALPLANNER_DAYS);
  const { data } = useCreateQuery({
    document: mealplanWidgetDocument,
    queryKey: MEALPLANNING_KEYS.mealPlanWidget,
    enabled: isOn && isRegistered,
  });
  const planned = data?.mealplanWidget ?? [];
  return {
    widgetDays,
    showMealPlannerWidget: isOn && isRegistered && planned.length > 0,
    mealPlanning: planned.filter((meal) => widgetDays.some((day) => isOnDay(meal, day))),
  };
}
