/*
 * Gives each customer with a history a plan of evening meals around today, some from recipes and
 * some in their own words; others start with none.
 */
import { hasHistory } from './customers.ts';
import { addDays, atLocal, localDay } from './localTime.ts';
import { saved } from './saved.ts';

export type Meal = { id: string; at: string; servings: number | null; warehouses: string[] } & (
  | { recipeId: string }
  | { title: string }
);

/**
 * The function uses constants declared further down, so it can't run until this module has loaded.
 */
export const plans = saved<Meal[]>('meals', (sub) => {
  if (!hasHistory(sub)) return [];
  return [
    cooked(-52, 'R1010'),
    cooked(-38, 'R1012'),
    cooked(-20, 'R1017'),
    cooked(-12, 'R1014'),
    wrote(-5, HOTPOT),
    cooked(-3, 'R1021'),
    cooked(0, 'R1023'),
    cooked(1, 'R1019'),
    wrote(2, LEFTOVERS),
    cooked(3, 'R1024'),
  ];
});

/** The customer's own words, which nobody translates. */
const HOTPOT = 'Stoofpotje van oma';
const LEFTOVERS = 'Restjes van gisteren';

const evening = (offset: number) => atLocal(addDays(localDay(), offset), '18:30').toISOString();

const cooked = (offset: number, recipeId: string): Meal => ({
  id: `meal-${recipeId}`,
  at: evening(offset),
  servings: 2,
  warehouses: ['dkm'],
  recipeId,
});

/**
 * The offset makes the id: -5 gives "meal-5" and 2 gives "meal2", so one such meal a day.
 */
const wrote = (offset: number, title: string): Meal => ({
  id: `meal${offset}`,
  at: evening(offset),
  servings: null,
  warehouses: [],
  title,
});
