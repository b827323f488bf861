/*
 * Joins the recipes of all groups into one list, sorted by id, and finds single ones by that id.
 * The sort compares text, so ids need the same number of digits: R999 would come before R1010.
 */
import { BREAKFASTS } from './recipes/breakfasts.ts';
import { DESSERTS } from './recipes/desserts.ts';
import { MEAT_AND_FISH } from './recipes/meatAndFish.ts';
import { PASTA_AND_RICE } from './recipes/pastaAndRice.ts';
import type { Recipe } from './recipes/recipe.ts';
import { SNACKS } from './recipes/snacks.ts';
import { SOUPS } from './recipes/soups.ts';
import { SALADS_AND_STARTERS } from './recipes/starters.ts';
import { VEGETARIAN } from './recipes/vegetarian.ts';

/** Newest first, which is the highest number. */
export const RECIPES: readonly Recipe[] = [
  ...PASTA_AND_RICE,
  ...MEAT_AND_FISH,
  ...VEGETARIAN,
  ...SOUPS,
  ...SALADS_AND_STARTERS,
  ...SNACKS,
  ...BREAKFASTS,
  ...DESSERTS,
].toSorted((one, other) => other.id.localeCompare(one.id));

/**
 * If two recipes shared an id, the map would keep the later one while the list kept both.
 */
const byId = new Map(RECIPES.map((recipe) => [recipe.id, recipe]));

/**
 * Gives the same object as the list, which the word lookup in the recipe search relies on. An
 * unknown id gives undefined.
 */
export const findRecipe = (id: string) => byId.get(id);
