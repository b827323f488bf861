import { View } from 'react-native';
import { useUndoableChange } from '@/app/cache/changes/useUndoableChange';
import { isSameDay } from '@/app/dates/calendarDays';
import { formatDate } from '@/app/dates/formatDate';
import { useToday } from '@/app/dates/useToday';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';
import { moveMeal } from './mealChanges';
import { MealplanHorizontalCalendar } from './MealplanHorizontalCalendar';
import { type ChangeableMeal, TRACKED_KINDS } from './changeableMeal';
import { trackMealPlannerPopupAction, trackMealPlannerScreenAction } from './mealPlannerEvents';
import { listDays, MEALPLAN_OVERVIEW_DAYS } from './plannerDays';

type Props = { meal: ChangeableMeal; onClose: () => void };

/** On which day instead? */
export function MoveMealSheet({ meal: { id, kind, name, calendarDateTime }, onClose }: Props) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const move = useUndoableChange(moveMeal);
  const title = t(`Mealplanner.${kind}.Move.Title`);
  const days = listDays(useToday(), MEALPLAN_OVERVIEW_DAYS).map((date) => ({
    date,
    disabled: isSameDay(date, calendarDateTime),
  }));

  function moveTo(day: Date) {
    const action = `move ${TRACKED_KINDS[kind]}`;
    trackMealPlannerScreenAction({
      interaction: `click: meal planner ${action}`,
      buttonText: title,
    });
    trackMealPlannerPopupAction({
      eventName: 'popup action',
      popupName: `meal planner: ${action}`,
      popupActionName: 'click: confirm',
      popupActionDetails1: title,
      popupType: 'confirmation request',
    });
    move(
      { id, kind, name, calendarTimestamp: day.toISOString() },
      {
        text: t(`Mealplanner.${kind}.Move.Success.Body`, {
          recipeName: name,
          title: name,
          localisedDate: formatDate(day, { format: 'EEEE dd MMMM' }),
        }),
        actionText: t(`Mealplanner.${kind}.Move.Success.Revert`),
        tracking: {
          topic: kind === 'Recipe' ? 'revert move mealplan meal' : 'revert move textitem',
        },
      },
    );
    onClose();
  }
  return (
    <View style={styles.sheet}>
      <Text.Header5 style={styles.title}>{title}</Text.Header5>
      <MealplanHorizontalCalendar
        outlineDateSlot
        actsAtOnce
        accessibilityLabel={title}
        dates={days}
        onSelectDateSlot={moveTo}
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  sheet: { gap: spacing.m, paddingVertical: spacing.m },
  title: { marginHorizontal: spacing.m },
}));
