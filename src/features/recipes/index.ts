export { useWeeklyMenuRecipes } from './data/useWeeklyMenuRecipes';
export { useRecipesSearchByKeyword } from './data/useRecipesSearchByKeyword';
export { RecipesSwimlane, type RecipesSwimlaneProps } from './tiles/RecipesSwimlane';
export { useRecipesActiveWarehouse } from './useRecipesActiveWarehouse';
export { useMealplanWidget } from './mealPlanner/useMealplanWidget';
