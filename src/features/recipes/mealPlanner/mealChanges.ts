import { defineChange } from '@/app/cache/changes/defineChange';
import { translate } from '@/i18n/engine';
import {
  removeMealDocument,
  updateRecipeMealDocument,
  updateTextItemMealDocument,
} from '../operations';
import type { PlannedMeal } from './plannedMeal';
import { MEALPLANNING_KEYS } from './queryKeys';

/** How the texts and the server call the two kinds of meals. */
export type MealKind = 'Recipe' | 'TextItem';

type MealChange = { id: string; name: string };
type MealMove = MealChange & { kind: MealKind; calendarTimestamp: string };

export type Plan = PlannedMeal[] | null;

const without = (plan: Plan, { id }: MealChange) =>
  plan?.some((meal) => meal.id === id) ? plan.filter((meal) => meal.id !== id) : plan;

function withMoved(plan: Plan, { id, calendarTimestamp }: MealMove) {
  const isThere = ({ calendarDateTime }: PlannedMeal) =>
    Date.parse(calendarDateTime) === Date.parse(calendarTimestamp);
  if (!plan?.some((meal) => meal.id === id && !isThere(meal))) return plan;
  return plan.map((meal) =>
    meal.id === id ? { ...meal, calendarDateTime: calendarTimestamp } : meal,
  );
}

/** The planner and its card call the same list by different names. */
export const inPlan =
  <Name extends string, Input, Reply>(
    name: Name,
    edit: (plan: Plan, input: Input, reply?: Reply) => Plan,
  ) =>
  (data: Record<Name, Plan>, input: Input, { reply }: { reply?: Reply }) => {
    const plan = edit(data[name], input, reply);
    return plan === data[name] ? data : { ...data, [name]: plan };
  };

/** The server has an order of its own, and may tell the card of fewer days. */
export const outdatePlan = () => [
  MEALPLANNING_KEYS.mealPlanWidget,
  MEALPLANNING_KEYS.mealPlanOverview,
];

export const removeMeal = defineChange<MealChange>({
  name: 'recipes.removeMeal',
  isRemoval: true,
  touches: ({ id }) => [id],
  describe: ({ name }) => name,
  send: ({ id }, { request }) => request(removeMealDocument, { id }),
  outdates: outdatePlan,
})
  .showIn(MEALPLANNING_KEYS.mealPlanOverview, inPlan('mealplanOverview', without))
  .showIn(MEALPLANNING_KEYS.mealPlanWidget, inPlan('mealplanWidget', without));

/** Each move is sent, so that taking the last one back leads to the day before it. */
export const moveMeal = defineChange<MealMove>({
  name: 'recipes.moveMeal',
  touches: ({ id }) => [id],
  describe: ({ name }) => name,
  explain: (_error, { kind }) => translate(`Mealplanner.${kind}.Move.Error`),
  topic: () => 'mealplanner',
  send: ({ id, calendarTimestamp, kind }, { request }) =>
    kind === 'Recipe'
      ? request(updateRecipeMealDocument, { id, calendarTimestamp })
      : request(updateTextItemMealDocument, { id, calendarTimestamp }),
  outdates: outdatePlan,
})
  .showIn(MEALPLANNING_KEYS.mealPlanOverview, inPlan('mealplanOverview', withMoved))
  .showIn(MEALPLANNING_KEYS.mealPlanWidget, inPlan('mealplanWidget', withMoved));
