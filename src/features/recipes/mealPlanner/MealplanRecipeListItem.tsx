import { StackActions, useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { RecipeTile } from '../tiles/RecipeTile';
import { type RecipeMeal, toTileRecipe } from './plannedMeal';
import { useMealMenu } from './useMealMenu';

type Props = {
  meal: RecipeMeal;
  canEdit: boolean;
};

/** A planned recipe. */
export const MealplanRecipeListItem = memo(function MealplanRecipeListItem({
  meal,
  canEdit,
}: Props) {
  const navigation = useNavigation();
  const showMealMenu = useMealMenu();
  const recipeSummary = toTileRecipe(meal);
  const { id, calendarDateTime } = meal;
  const name = recipeSummary.name ?? '';
  return (
    <RecipeTile
      recipe={recipeSummary}
      // Another recipe may be open further down, and the way back has to lead here.
      onPress={() => navigation.dispatch(StackActions.push('RECIPE_DETAIL', { recipeSummary }))}
      onPressOtherMenu={
        canEdit ? () => showMealMenu({ id, kind: 'Recipe', name, calendarDateTime }) : undefined
      }
    />
  );
});
