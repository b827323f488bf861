import type { MealKind } from './mealChanges';

/** What the menu of a planned meal has to know of it. */
export type ChangeableMeal = {
  id: string;
  kind: MealKind;
  /** The recipe's, or the customer's own words. */
  name: string;
  calendarDateTime: string;
};

/** How measurements call the two kinds. */
export const TRACKED_KINDS = { Recipe: 'recipe', TextItem: 'note' } as const;
