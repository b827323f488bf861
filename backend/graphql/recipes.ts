import { now } from '../control/state.ts';
import { isInStock, soldBy, type Ensign } from '../world/brands.ts';
import { enoughOf } from '../world/enoughOf.ts';
import { favoriteRecipeIds } from '../world/favorites.ts';
import { recognise, withoutAmount } from '../world/ingredients.ts';
import { text, type Text } from '../world/language.ts';
import { DAY } from '../world/localTime.ts';
import { searchProducts } from '../world/productSearch.ts';
import type { Product } from '../world/products.ts';
import {
  countFilters,
  FILTERS,
  searchRecipes,
  has,
  isFor,
  type Search,
  type Warehouse,
} from '../world/recipeSearch.ts';
import { findRecipe, RECIPES } from '../world/recipes.ts';
import type { Recipe } from '../world/recipes/recipe.ts';
import { isAvailableOnline, webProducts } from '../world/webShop.ts';
import { begins, split } from '../world/words.ts';
import { picture, say, signedIn, type Context } from './context.ts';
import { paged } from './paging.ts';
import { answerPektoProduct } from './pektoProductAnswer.ts';
import { answerProduct } from './productAnswer.ts';
import { answerDetail, answerRecipe } from './recipeAnswer.ts';
import { notFound } from './refusal.ts';

const allFilters = FILTERS.flatMap(({ filters }) => filters);

export const recipeResolvers = {
  recipeDetail: ({ id }: { id: string }, context: Context) => {
    const recipe = findRecipe(id);
    return recipe ? answerDetail(recipe, context) : null;
  },
  recipesSearchByKeyword: (
    { page, limit, ...search }: Search & { page?: number; limit?: number },
    context: Context,
  ) => {
    const found = searchRecipes(search);
    const answer = (recipe: Recipe) => answerRecipe(recipe, context);
    // Who names recipes gets them all at once.
    const isLaterPage = search.recipeIds && (page ?? 1) > 1;
    return {
      ...paged(found, { page, limit }, answer),
      ...(search.recipeIds && { nodes: isLaterPage ? [] : found.map(answer) }),
      availableFilters: countFilters(search).map(({ id, label, entry }) => ({
        id,
        label: say(label, context),
        entry,
      })),
    };
  },
  recipesSearchSuggestions(search: Search, context: Context) {
    const typed = split(search.keyword ?? '');
    const names = searchRecipes(search).map(({ name }) => say(name, context));
    // What is found by its name in another language stands below.
    const isCalledSo = (name: string) => typed.every((word) => begins(split(name), word));
    return [...names.filter(isCalledSo), ...names.filter((name) => !isCalledSo(name))].slice(0, 8);
  },
  recipesSearchFilters: (_: object, context: Context) =>
    allFilters.map(({ id, label }) => ({ id, label: say(label, context) })),
  favoriteRecipes: (
    { limit, warehouse }: { limit?: number; warehouse?: Warehouse },
    context: Context,
  ) => {
    const ids = favoriteRecipeIds.get(signedIn(context).sub);
    const found = ids.map(findRecipe).filter((recipe) => recipe !== undefined);
    return paged(
      found.filter(isFor(warehouse)),
      { limit },
      (recipe) => answerRecipe(recipe, context),
      1000,
    );
  },
  markRecipeAsFavorite: ({ recipeId }: { recipeId: string }, context: Context) => {
    if (!findRecipe(recipeId)) notFound('recipe');
    const { sub } = signedIn(context);
    favoriteRecipeIds.set(sub, [
      recipeId,
      ...favoriteRecipeIds.get(sub).filter((id) => id !== recipeId),
    ]);
    return { recipeId };
  },
  unmarkRecipeAsFavorite: ({ recipeId }: { recipeId: string }, context: Context) => {
    const { sub } = signedIn(context);
    favoriteRecipeIds.replace(sub, (all) => all.filter((id) => id !== recipeId));
    return { recipeId };
  },
  pektoThematicRecipes: (_: object, context: Context) => thematicRecipes(context),

  recipesProductizeShoppingListIngredients: (
    {
      ingredients,
      ensignCountryCodes,
      placeId,
      articleLimit,
    }: {
      ingredients: string[];
      ensignCountryCodes: Ensign[];
      placeId?: string;
      articleLimit?: number;
    },
    context: Context,
  ) =>
    productize(ingredients, soldBy(ensignCountryCodes), {
      limit: articleLimit,
      isAvailable: (product) => isInStock(product, placeId),
      answer: (product) => answerProduct(product, context, placeId),
    }),
  recipesProductizePektoIngredients: (
    {
      ingredients,
      articleLimit,
      catalogId,
    }: { ingredients: string[]; articleLimit?: number; catalogId: string },
    context: Context,
  ) =>
    productize(ingredients, webProducts(catalogId), {
      limit: articleLimit,
      isAvailable: isAvailableOnline,
      answer: (product) => answerPektoProduct(product, context, catalogId),
    }),
};

function productize<Answer>(
  lines: readonly string[],
  products: readonly Product[],
  {
    limit,
    isAvailable,
    answer,
  }: {
    limit?: number | null;
    isAvailable: (product: Product) => boolean;
    answer: (product: Product) => Answer;
  },
) {
  return lines.map((line) => {
    const known = recognise(line);
    const term = known ? known.find : withoutAmount(line);
    const matches = term ? searchProducts(products, term) : [];
    // When the first is out of stock, another brand has the same.
    const available = matches.filter(isAvailable);
    const first = available.find(({ name }) => name.nl === matches[0]!.name.nl) ?? matches[0];
    const proposals = first ? [first, ...available.filter((product) => product !== first)] : [];
    return {
      ingredient: line,
      isPantryStaple: known?.isStaple ?? false,
      products: proposals.slice(0, limit ?? undefined).map((product) => ({
        ...enoughOf(product, line),
        product: answer(product),
      })),
    };
  });
}

const THEMES: { title: Text; drawing: string; holds: (recipe: Recipe) => boolean }[] = [
  {
    title: text('Klaar in 20 minuten', 'Prêt en 20 minutes', 'Ready in 20 minutes'),
    drawing: 'R1015',
    holds: ({ minutes }) => minutes <= 20,
  },
  {
    title: text('Vegetarisch genieten', 'Plaisirs végétariens', 'Vegetarian treats'),
    drawing: 'R1022',
    holds: has('vegetarian'),
  },
  {
    title: text('Favorieten van het gezin', 'Les préférés des familles', 'Family favourites'),
    drawing: 'R1024',
    holds: has('family'),
  },
  {
    title: text('Belgische klassiekers', 'Classiques belges', 'Belgian classics'),
    drawing: 'R1091',
    holds: ({ kitchen }) => kitchen === 'belgian',
  },
];

/** A theme is a choice, not everything that would fit. */
const MOST_IN_THEME = 12;

export const thematicRecipes = (context: Context) =>
  THEMES.map(({ title, drawing, holds }) => ({
    title: say(title, context),
    imageUrl: picture(`recipes/${drawing}`, context),
    recipeIds: RECIPES.filter(holds)
      .slice(0, MOST_IN_THEME)
      .map(({ id }) => id),
  }));

/** Five dishes a week, taken in turn, so that the menu moves on by itself. Neighbours are too much alike. */
export function weeklyMenu(context: Context) {
  const week = Math.floor(now().getTime() / (7 * DAY));
  const dishes = RECIPES.filter(({ course }) => course === 'main');
  const menuOf = (number: number) =>
    Array.from({ length: 5 }, (_, day) =>
      answerRecipe(dishes[((number * 5 + day) * APART) % dishes.length]!, context),
    );
  return { previous: menuOf(week - 1), current: menuOf(week), next: menuOf(week + 1) };
}

const APART = 11;
