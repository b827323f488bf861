import type { MealplanItemFragment } from '@/api/schema';
import type { TileRecipe } from '../tiles/RecipeTile';

/** A recipe, or the customer's own words, on a day. */
export type PlannedMeal = MealplanItemFragment;
export type RecipeMeal = Extract<PlannedMeal, { recipe: unknown }>;
export type TextItemMeal = Extract<PlannedMeal, { textItem: unknown }>;

export const isRecipeMeal = (meal: PlannedMeal): meal is RecipeMeal => 'recipe' in meal;
export const isTextItemMeal = (meal: PlannedMeal): meal is TextItemMeal => 'textItem' in meal;

/** What a tile shows of a planned recipe. Whose it is, nobody has noted: `warehouses` names no kind of store. */
export const toTileRecipe = ({ recipe, servings }: RecipeMeal): TileRecipe => ({
  id: recipe?.id ?? '',
  name: recipe?.name ?? '',
  duration: recipe?.duration ?? null,
  images: recipe?.imageUrl ? [recipe.imageUrl] : [],
  course: null,
  storeType: null,
  servings: servings ?? 0,
});
