/*
 * Resolvers for a customer's meal plan, which holds recipes and free texts, each at a moment in
 * time. The plans are kept per customer in plans, and whatever changes one goes through its set or
 * change. Moments are stored as UTC text by readMoment, and between relies on that one format to
 * sort them, while it picks meals by local day. answerMeal gives both kinds of meal their shape.
 */
import { randomUUID } from 'node:crypto';
import { now } from '../control/state.ts';
import { addDays, localDay } from '../world/localTime.ts';
import { plans, type Meal } from '../world/meals.ts';
import { findRecipe } from '../world/recipes.ts';
import { picture, say, signedIn, type Context } from './context.ts';
import { badRequest, notFound } from './refusal.ts';

type When = { calendarTimestamp?: string | null };

export const mealResolvers = {
  // Today and the 13 days after it; the fourteenth is left out.
  mealplanOverview: (_: object, context: Context) => between(0, 14, context),
  /** Its card shows five days, but is the only way to the planner: it needs to know of the later ones too. */
  mealplanWidget: (_: object, context: Context) => between(0, 14, context),
  // The three ranges meet without overlapping, as a range leaves out its last day: a meal of 7
  // days ago is in pastWeek, one of 8 days ago in pastMonth. Today is in none of them. Reversing
  // puts the latest first, and meals from more than 3650 days ago are not answered.
  mealplanHistory: (_: object, context: Context) => ({
    pastWeek: between(-7, 0, context).toReversed(),
    pastMonth: between(-31, -7, context).toReversed(),
    moreThanMonth: between(-3650, -31, context).toReversed(),
  }),
  addRecipeMeal: (
    {
      recipeId,
      servings,
      warehouses,
      calendarTimestamp,
    }: When & { recipeId: string; servings: number; warehouses?: string[] },
    context: Context,
  ) => {
    if (!findRecipe(recipeId)) notFound('recipe');
    return add(
      { recipeId, servings, warehouses: warehouses ?? [], at: readMoment(calendarTimestamp) },
      context,
    );
  },
  addTextItemMeal: ({ title, calendarTimestamp }: When & { title: string }, context: Context) => {
    // Spaces alone count as empty, but the length includes them.
    if (title.trim() === '' || title.length > 200)
      badRequest('title', 'A text has 1 to 200 characters.');
    return add(
      { title, servings: null, warehouses: [], at: readMoment(calendarTimestamp) },
      context,
    );
  },
  updateRecipeMeal: move,
  updateTextItemMeal: move,
  removeMeal: ({ id }: { id: string }, context: Context) => {
    const { sub } = signedIn(context);
    const meals = plans.get(sub);
    // Without this check an unknown id would be answered as if it had been removed.
    if (!meals.some((meal) => meal.id === id)) notFound('meal');
    plans.set(
      sub,
      meals.filter((meal) => meal.id !== id),
    );
    return { id };
  },
};

/**
 * A missing moment means now. Others are rewritten in UTC, so 2026-01-01T10:00:00+01:00 becomes
 * 2026-01-01T09:00:00.000Z. With every moment in that form, comparing the texts compares the
 * times.
 */
function readMoment(timestamp: string | null | undefined): string {
  if (!timestamp) return now().toISOString();
  // Checked first, because toISOString throws a RangeError on an invalid date.
  if (Number.isNaN(Date.parse(timestamp))) badRequest('moment', 'The moment is not readable.');
  return new Date(timestamp).toISOString();
}

/**
 * Takes the id off each kind of meal separately. A plain Omit on the union would keep only the
 * fields that all kinds have in common, and lose title and recipeId.
 */
type NewMeal = Meal extends infer Kind ? (Kind extends Meal ? Omit<Kind, 'id'> : never) : never;

function add(meal: NewMeal, context: Context) {
  const added = { ...meal, id: randomUUID() } as Meal;
  plans.change(signedIn(context).sub, (meals) => meals.push(added));
  return answerMeal(added, context);
}

/**
 * Serves both update resolvers. Only the moment can change, and without a timestamp the meal stays
 * where it is. The meal is edited in place inside change, which also passes the answer back.
 */
function move({ id, calendarTimestamp }: When & { id: string }, context: Context) {
  return plans.change(signedIn(context).sub, (meals) => {
    const meal = meals.find((known) => known.id === id) ?? notFound('meal');
    if (calendarTimestamp) meal.at = readMoment(calendarTimestamp);
    return answerMeal(meal, context);
  });
}

/** Meals from one day on until before another, both counted from today, the earliest first. */
function between(from: number, until: number, context: Context) {
  // Both bounds are local days, so a meal late in the evening belongs to the customer's day even
  // if its UTC date is another one.
  const [first, end] = [addDays(localDay(), from), addDays(localDay(), until)];
  return plans
    .get(signedIn(context).sub)
    .filter(({ at }) => localDay(new Date(at)) >= first && localDay(new Date(at)) < end)
    .toSorted((one, other) => one.at.localeCompare(other.at))
    .map((meal) => answerMeal(meal, context));
}

function answerMeal(meal: Meal, context: Context) {
  const frame = {
    id: meal.id,
    calendarDateTime: meal.at,
    servings: meal.servings,
    warehouses: meal.warehouses,
  };
  // Only texts have a title, so its presence tells the two kinds apart.
  if ('title' in meal)
    return { __typename: 'TextItemMeal', ...frame, textItem: { title: meal.title } };
  // The recipe may not be found. The meal is then still answered, with its moment and servings but
  // without recipe details.
  const recipe = findRecipe(meal.recipeId);
  const image = picture(`recipes/${meal.recipeId}`, context);
  return {
    __typename: 'RecipeMeal',
    ...frame,
    recipe: recipe && {
      id: recipe.id,
      name: say(recipe.name, context),
      duration: recipe.minutes,
      imageUrl: image,
      images: [image],
      url: `${context.appOrigin ?? context.origin}/home/recipe/${meal.recipeId}`,
    },
  };
}
