/*
 * Shows the meal planner card with a divider above it, and opens the planner on a press. The
 * widget hook decides whether both appear; the rest of what it returns goes to the card as props.
 */
import { useNavigation } from '@react-navigation/native';
import { useMealplanWidget } from '@/features/recipes';
import { HomeScreenDivider } from '../sections/HomeScreenDivider';
import { HomeScreenMealPlanner } from './HomeScreenMealPlanner';

/** For customers who have planned something. */
export function HomeScreenMealPlannerSection() {
  const navigation = useNavigation();
  const { showMealPlannerWidget, ...plan } = useMealplanWidget();
  if (!showMealPlannerWidget) return null;
  return (
    <>
      <HomeScreenDivider.Medium />
      <HomeScreenMealPlanner
        {...plan}
        onPress={() =>
          navigation.navigate('RECIPES_NAVIGATOR', {
            screen: 'RECIPES_MEALPLANNER_NAVIGATOR',
          })
        }
      />
    </>
  );
}
