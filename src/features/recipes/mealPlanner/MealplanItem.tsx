import { MealplanRecipeListItem } from './MealplanRecipeListItem';
import { MealplanTextItem } from './MealplanTextItem';
import { isRecipeMeal, isTextItemMeal, type PlannedMeal } from './plannedMeal';

type Props = {
  meal: PlannedMeal;
  /** What has been eaten stays as it is. */
  canEdit?: boolean;
};

/** A planned meal of either kind. One that this app doesn't know yet is left out. */
export function MealplanItem({ meal, canEdit = true }: Props) {
  if (isRecipeMeal(meal)) return <MealplanRecipeListItem meal={meal} canEdit={canEdit} />;
  if (isTextItemMeal(meal)) return <MealplanTextItem meal={meal} canEdit={canEdit} />;
  return null;
}
