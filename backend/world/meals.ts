import { hasHistory } from './customers.ts';
import { addDays, atLocal, localDay } from './localTime.ts';
import { saved } from './saved.ts';

export type Meal = { id: string; at: string; servings: number | null; warehouses: string[] } & (
  | { recipeId: string }
  | { title: string }
);

export const plans = saved<Meal[]>('meals', (sub) => {
  if (!hasHistory(sub)) return [];
  return [
    planned(-20, 'R1017'),
    planned(-3, 'R1021'),
    planned(0, 'R1023'),
    planned(1, 'R1019'),
    planned(3, 'R1024'),
  ];
});

const planned = (offset: number, recipeId: string): Meal => ({
  id: `meal-${recipeId}`,
  at: atLocal(addDays(localDay(), offset), '18:30').toISOString(),
  servings: 2,
  warehouses: ['dkm'],
  recipeId,
});
