import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useLayoutEffect, useMemo } from 'react';
import { ScrollView, View } from 'react-native';
import { formatDate } from '@/app/dates/formatDate';
import { parseDate } from '@/app/dates/parseDate';
import { useToday } from '@/app/dates/useToday';
import { makeTestID } from '@/app/testing/testId';
import { titleCase } from '@/app/text/casing';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavButtons } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { useKeptState } from '@/navigation/useKeptState';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { FloatingActionButton } from '@/ui/lists/FloatingActionButton';
import { FailureState } from '@/ui/states/FailureState';
import { Offline } from '@/ui/states/Offline';
import { Text } from '@/ui/text/Text';
import {
  setSelectedDateFromMealplanner,
  useSelectedRecipeForProductisation,
} from '../selectedRecipe';
import { RecipesListContentLoader } from '../tiles/RecipeTileLoaders';
import { MealplanEmptyScreen } from './MealplanEmptyScreen';
import { MealplanHorizontalCalendar } from './MealplanHorizontalCalendar';
import { MealplanItem } from './MealplanItem';
import type { PlannedMeal } from './plannedMeal';
import { isOnDay, listDays, MEALPLAN_OVERVIEW_DAYS } from './plannerDays';
import { useAddMeal } from './useAddMeal';
import { useLostFocus } from './useLostFocus';
import { useMealplanOverview } from './useMealplanOverview';

/** What's for dinner today, and during the next two weeks. */
export function MealplannerHomeScreen() {
  const { isPending, hasFailed, refetch, mealPlanning } = useMealplanOverview();
  const selectedDay = useSelectedDay();
  useHistoryButton();
  if (isPending) {
    return (
      <Offline.State>
        <RecipesListContentLoader />
      </Offline.State>
    );
  }
  if (hasFailed) return <FailureState onRetry={refetch} />;
  return <Planner meals={mealPlanning} selectedDay={selectedDay} />;
}

/** The planner begins today. What is chosen then also counts for recipes whose ingredients are bought later. */
function useSelectedDay() {
  const { params } = useRoute<RouteProp<RouteParameters, 'MEALPLANNER_OVERVIEW'>>();
  const today = useToday();
  const { selectedDate } = useSelectedRecipeForProductisation();
  const start = params?.selectedDate ?? 'today';
  // Who loads the page again goes on with the day that was open.
  const [begunWith, setBegunWith] = useKeptState('start', '');
  useLayoutEffect(() => {
    if (start === begunWith) return;
    setSelectedDateFromMealplanner(parseDate(start) ?? new Date());
    setBegunWith(start);
  }, [begunWith, setBegunWith, start]);
  return selectedDate ?? today;
}

function useHistoryButton() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  useNavButtons(
    useMemo(
      () => [
        {
          icon: 'FunctionalHistory',
          accessibilityLabel: t('Mealplanner.History.Title'),
          action: () => navigation.navigate('MEALPLANNER_HISTORY'),
        },
      ],
      [navigation, t],
    ),
  );
}

type PlannerProps = { meals: readonly PlannedMeal[]; selectedDay: Date };

const STICKY = [0];

function Planner({ meals, selectedDay }: PlannerProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const today = useToday();
  const { showAddMenu } = useAddMeal(selectedDay);
  const slots = useMemo(
    () =>
      listDays(today, MEALPLAN_OVERVIEW_DAYS).map((date) => ({
        date,
        reserved: meals.some((meal) => isOnDay(meal, date)),
      })),
    [meals, today],
  );
  const mealsOfDay = meals.filter((meal) => isOnDay(meal, selectedDay));
  const isFree = mealsOfDay.length === 0;
  const days = useLostFocus(mealsOfDay.map(({ id }) => id).join());
  return (
    <View style={styles.page}>
      <ScrollView
        bounces={false}
        stickyHeaderIndices={STICKY}
        contentContainerStyle={[styles.content, !isFree && styles.aboveButton]}
      >
        <View ref={days} style={styles.strip}>
          <MealplanHorizontalCalendar
            accessibilityLabel={t('Home.MealPlanner.Title')}
            dates={slots}
            selectedDate={selectedDay}
            onSelectDateSlot={setSelectedDateFromMealplanner}
          />
        </View>
        {isFree ? (
          <MealplanEmptyScreen selectedDate={selectedDay} />
        ) : (
          <View>
            <Text.Header6 style={styles.day}>
              {titleCase(formatDate(selectedDay, { format: 'EEEE d MMMM' }))}
            </Text.Header6>
            {mealsOfDay.map((meal) => (
              <MealplanItem key={meal.id} meal={meal} />
            ))}
          </View>
        )}
      </ScrollView>
      {!isFree && (
        <FloatingActionButton
          iconSource="FunctionalPlus"
          text={t('accessibility:Mealplanner.Add')}
          shadow
          testID={makeTestID('floatingActionButton')}
          onPress={showAddMenu}
        />
      )}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, metrics, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  content: { ...COLUMN, flexGrow: 1 },
  // The last meal can be scrolled out from under it.
  aboveButton: { paddingBottom: 11 * metrics.gridSize },
  strip: {
    paddingVertical: spacing.s,
    borderBottomWidth: 1,
    borderBottomColor: colors.colorNeutral100,
    backgroundColor: colors.colorNeutral000,
  },
  day: { marginTop: spacing.m, marginHorizontal: spacing.m, color: colors.colorNeutral600 },
}));
