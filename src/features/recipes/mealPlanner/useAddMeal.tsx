import { StackActions, useNavigation } from '@react-navigation/native';
import { useTranslation } from '@/i18n/useTranslation';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { useNameSheet } from '@/ui/sheets/useNameSheet';
import { CreateTextItem } from './CreateTextItem';
import { trackMealPlannerScreenAction } from './mealPlannerEvents';

/** The two ways to plan something on a day. Each takes the words of the control that was pressed, for measurements. */
export function useAddMeal(day: Date) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { showBottomSheet, closeBottomSheet } = useBottomSheetActions();
  const showNameSheet = useNameSheet();

  /** A recipe joins the plan when its ingredients go to a list or basket. */
  function chooseRecipe(buttonText: string) {
    trackMealPlannerScreenAction({ interaction: 'click: meal planner add recipe', buttonText });
    // Above the planner, so that the way back leads here.
    navigation.dispatch(StackActions.push('RECIPES_HOME'));
  }
  function writeTextItem(buttonText: string) {
    trackMealPlannerScreenAction({ interaction: 'click: meal planner add note', buttonText });
    showNameSheet((close) => (
      <CreateTextItem calendarTimestamp={day.toISOString()} onClose={close} />
    ));
  }
  function showAddMenu() {
    const recipe = t('Mealplanner.Home.Add.Recipe');
    const textItem = t('Mealplanner.Home.Add.TextItem');
    showBottomSheet({
      menuItems: [
        {
          title: recipe,
          icon: 'FunctionalAddCalendar',
          onPress() {
            closeBottomSheet();
            chooseRecipe(recipe);
          },
        },
        { title: textItem, icon: 'FunctionalEdit', onPress: () => writeTextItem(textItem) },
      ],
      props: { withHandle: false },
    });
  }
  return { chooseRecipe, writeTextItem, showAddMenu };
}
