/*
 * Opens a bottom sheet with the choices for a planned meal, then a second sheet that asks about
 * the one that was pressed. The hook returns a function that takes the meal, so one call of the
 * hook serves any number of meals.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { type ChangeableMeal, TRACKED_KINDS } from './changeableMeal';
import { trackMealPlannerPopupAction } from './mealPlannerEvents';
import { MoveMealSheet } from './MoveMealSheet';
import { RemoveMealSheet } from './RemoveMealSheet';

/** What can be done with a planned meal: another day, or none. */
export function useMealMenu() {
  const { t } = useTranslation();
  const { showBottomSheet, closeBottomSheet } = useBottomSheetActions();
  const props = { withHandle: false };

  return function showMealMenu(meal: ChangeableMeal) {
    // The impression is tracked when the question is opened, not with the menu before it, so only
    // a pressed choice counts.
    const ask = (action: 'move' | 'remove') => {
      const Question = action === 'move' ? MoveMealSheet : RemoveMealSheet;
      trackMealPlannerPopupAction({
        eventName: 'popup impression',
        popupName: `meal planner: ${action} ${TRACKED_KINDS[meal.kind]}`,
      });
      // The question gets the function that closes the sheet, as it is drawn inside it.
      showBottomSheet({ component: <Question meal={meal} onClose={closeBottomSheet} />, props });
    };
    showBottomSheet({
      menuItems: [
        {
          title: t(`Mealplanner.${meal.kind}.Move.Action`),
          icon: 'FunctionalEditCalendar',
          onPress: () => ask('move'),
        },
        {
          title: t(`Mealplanner.${meal.kind}.Remove.Action`),
          icon: 'FunctionalTrash',
          destructive: true,
          onPress: () => ask('remove'),
        },
      ],
      props,
    });
  };
}
