import { create } from 'zustand';
import type { Recipe } from './data/useRecipeDetail';

type SelectedRecipe = {
  recipe: Recipe | null;
  servings: number | null;
  /** It was opened from the weekly plan, and leads back there. */
  fromMealplanner: boolean | null;
  /** The day that is open in the weekly plan. */
  selectedDate: Date | null;
};

const useSelectedRecipeStore = create<SelectedRecipe>(() => ({
  recipe: null,
  servings: null,
  fromMealplanner: null,
  selectedDate: null,
}));

/** The recipe whose ingredients are on their way, for all screens of that way. */
export function useSelectedRecipeForProductisation() {
  const { recipe, ...selected } = useSelectedRecipeStore();
  return { selectedRecipeForProductisation: recipe, ...selected };
}

export const setSelectedRecipeForProductisation = (
  recipe: Recipe,
  servings: number | null,
  fromMealplanner: boolean,
) => useSelectedRecipeStore.setState({ recipe, servings, fromMealplanner });
