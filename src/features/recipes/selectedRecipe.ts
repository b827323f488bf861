import { startOfToday } from 'date-fns/startOfToday';
import { create } from 'zustand';
import { parseDate } from '@/app/dates/parseDate';
import { useEncryptedStore } from '@/identity/session/useEncryptedStore';
import { getKept, keepForReload } from '@/platform/reloads';
import type { Recipe } from './data/useRecipeDetail';

type SelectedRecipe = {
  recipe: Recipe | null;
  servings: number | null;
  /** It was opened from the weekly plan, and leads back there. */
  fromMealplanner: boolean | null;
  /** The day that is open in the weekly plan. */
  selectedDate: Date | null;
  /** Where the recipe stands in the weekly plan by now, as the server says. */
  plannedOn: string | null;
};

const NAME = 'selected recipe';

const NOTHING: SelectedRecipe = {
  recipe: null,
  servings: null,
  fromMealplanner: null,
  selectedDate: null,
  plannedOn: null,
};

const useSelectedRecipeStore = create<SelectedRecipe>(() => {
  // The page may have been loaded again on the way.
  const kept = getKept(NAME) as SelectedRecipe | undefined;
  // A date comes back as text.
  return { ...NOTHING, ...kept, selectedDate: parseDate(kept?.selectedDate) ?? null };
});
keepForReload(NAME, useSelectedRecipeStore.getState);

// The next customer on this device hasn't opened a day yet.
useEncryptedStore.subscribe((now, before) => {
  if (now.platformID !== before.platformID) useSelectedRecipeStore.setState(NOTHING);
});

const read = ({ recipe, selectedDate, ...selected }: SelectedRecipe) => ({
  selectedRecipeForProductisation: recipe,
  ...selected,
  // The app can stay open for days, and nobody plans for yesterday.
  selectedDate: selectedDate && selectedDate >= startOfToday() ? selectedDate : null,
});

/** The recipe whose ingredients are on their way, for all screens of that way. */
export const useSelectedRecipeForProductisation = () => read(useSelectedRecipeStore());

/** As it is at this moment, for who chooses a recipe and goes on with it at once. */
export const getSelectedRecipeForProductisation = () => read(useSelectedRecipeStore.getState());

export const setSelectedRecipeForProductisation = (
  recipe: Recipe,
  servings: number | null,
  fromMealplanner: boolean,
) => useSelectedRecipeStore.setState({ recipe, servings, fromMealplanner, plannedOn: null });

export const setSelectedDateFromMealplanner = (selectedDate: Date) =>
  useSelectedRecipeStore.setState({ selectedDate });

export const setPlannedOn = (plannedOn: string | null) =>
  useSelectedRecipeStore.setState({ plannedOn });
