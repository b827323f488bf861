/** @jest-environment node */
import { drawDish } from '../pictures/dishes.ts';
import { recognise, withoutAmount } from './ingredients.ts';
import { PRODUCTS } from './products.ts';
import { searchProducts } from './productSearch.ts';
import { searchRecipes } from './recipeSearch.ts';
import { RECIPES } from './recipes.ts';

// Each row tries another kind of term: a word for a family of ingredients, a typing error, a
// single ingredient, a French word with a ligature, and a term with a little word in it.
test.each([
  ['pasta', 'Spaghetti bolognaise'],
  ['spagetti', 'Spaghetti bolognaise'],
  ['tomaat', 'Tomaat met mozzarella'],
  ['œuf', 'Avocadotoast met ei'],
  ['kabeljauw met puree', 'Kabeljauw met puree'],
])('who looks for “%s” finds %s', (keyword, name) => {
  // Asks only that the dish is among the results, not that it comes first.
  expect(searchRecipes({ keyword }).map((recipe) => recipe.name.nl)).toContain(name);
});

test('named recipes come in the order in which they are named; no names are no recipes', () => {
  // Neither rising nor falling on purpose: sorted newest first, R1024 would come before R1010, and
  // the test would fail.
  const recipeIds = ['R1010', 'R1024', 'R1012'];
  expect(searchRecipes({ keyword: '', recipeIds }).map(({ id }) => id)).toEqual(recipeIds);
  // An empty list differs from one left out, which would search all recipes.
  expect(searchRecipes({ recipeIds: [] })).toEqual([]);
});

test.each([
  ['0,5 l melk', /melk$/],
  ['2 gousses d’ail', /^Look$/],
  ['1 ui', /uien$/],
  ['400 g spaghetti', /^Spaghetti$/],
])('“%s” is bought as %s', (line, name) => {
  // A known ingredient brings its own search term; for other lines the text without the amount is
  // used. Only the first product found counts, so a change in ranking can break this test.
  const [product] = searchProducts(PRODUCTS, recognise(line)?.find ?? withoutAmount(line));
  expect(product?.name.nl).toMatch(name);
});

test('every recipe is complete: each part uses what is bought, its name finds it, its picture is its own', () => {
  // Recipes without a drawing give null and are left out. If two others gave the same drawing, the
  // set would be smaller than the list.
  const pictures = RECIPES.map(drawDish).filter((picture) => picture !== null);
  expect(new Set(pictures).size).toBe(pictures.length);
  for (const recipe of RECIPES) {
    const bought = recipe.ingredients.map(([ingredient]) => ingredient);
    const used = recipe.steps.flatMap((step) => ('uses' in step ? step.uses : []));
    // Works in one direction: a step may use only what is bought, but something bought that no
    // step uses passes.
    expect(bought).toEqual(expect.arrayContaining(used));
    // Tries the name in every language. toContain compares by identity, which works because the
    // search hands back the recipe objects themselves and no copies.
    for (const keyword of Object.values(recipe.name))
      expect(searchRecipes({ keyword })).toContain(recipe);
  }
});

// Harvel recipes are all that dkm and pektoDkm get, so taking some of those away can fail here
// while the other warehouses still have enough.
test.each(['dkm', 'pektoDkm', 'pektoTerravi', 'rilo', 'nordo'] as const)(
  '%s has more than one page of recipes',
  (warehouse) => expect(searchRecipes({ warehouse }).length).toBeGreaterThan(25),
);
