import { defineChange } from '@/app/cache/changes/defineChange';
import {
  addRecipeMealDocument,
  addTextItemMealDocument,
  mealplanOverviewDocument,
} from '../operations';
import { inPlan, outdatePlan, type Plan } from './mealChanges';
import { isRecipeMeal, isTextItemMeal, type PlannedMeal, type RecipeMeal } from './plannedMeal';
import { isOnDay } from './plannerDays';
import { MEALPLANNING_KEYS } from './queryKeys';

export type NewMeal = (
  | { recipe: NonNullable<RecipeMeal['recipe']>; servings: number }
  // The customer's own words.
  | { title: string }
) & {
  /** Without it the server chooses the day. */
  calendarTimestamp?: string;
};

/** With the ids of what was planned before, for another meal may be just like this one. */
type Planning = NewMeal & { known: readonly string[] };

const isLike = (meal: PlannedMeal, wanted: NewMeal) =>
  'recipe' in wanted
    ? isRecipeMeal(meal) && meal.recipe?.id === wanted.recipe.id
    : isTextItemMeal(meal) && meal.textItem?.title?.trim() === wanted.title.trim();

const withPlanned = (plan: Plan, _input: Planning, planned?: PlannedMeal): Plan =>
  !planned || plan?.some(({ id }) => id === planned.id) ? plan : [...(plan ?? []), planned];

/** The server gives the id, so the meal shows once it has answered. Who asks for it tells of a failure. */
export const planMeal = defineChange<Planning, PlannedMeal | undefined>({
  name: 'recipes.planMeal',
  needsConnection: true,
  touches: (meal) => [`new/${'recipe' in meal ? meal.recipe.id : meal.title}`],
  explain: () => null,
  async send({ calendarTimestamp, ...meal }, { request }) {
    const warehouses: string[] = [];
    if ('recipe' in meal) {
      const { recipe, servings } = meal;
      const variables = { recipeId: recipe.id, servings, warehouses, calendarTimestamp };
      const { addRecipeMeal: planned } = await request(addRecipeMealDocument, variables);
      return planned ? { ...planned, recipe, servings, warehouses } : undefined;
    }
    const { title } = meal;
    const variables = { title, calendarTimestamp };
    const { addTextItemMeal: planned } = await request(addTextItemMealDocument, variables);
    return planned ? { ...planned, textItem: { title }, servings: null, warehouses } : undefined;
  },
  async find(wanted, { request }) {
    const day = wanted.calendarTimestamp ? new Date(wanted.calendarTimestamp) : new Date();
    const { mealplanOverview: plan } = await request(mealplanOverviewDocument, {});
    return plan?.find(
      (meal) => isLike(meal, wanted) && isOnDay(meal, day) && !wanted.known.includes(meal.id),
    );
  },
  outdates: outdatePlan,
})
  .showIn(MEALPLANNING_KEYS.mealPlanOverview, inPlan('mealplanOverview', withPlanned))
  .showIn(MEALPLANNING_KEYS.mealPlanWidget, inPlan('mealplanWidget', withPlanned));
