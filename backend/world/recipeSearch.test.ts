/** @jest-environment node */
import { recognise, withoutAmount } from './ingredients.ts';
import { PRODUCTS } from './products.ts';
import { searchProducts } from './productSearch.ts';
import { searchRecipes } from './recipeSearch.ts';

test.each([
  ['pasta', 'Spaghetti bolognaise'],
  ['spagetti', 'Spaghetti bolognaise'],
  ['tomaat', 'Tomaat met mozzarella'],
  ['œuf', 'Avocadotoast met ei'],
  ['kabeljauw met puree', 'Kabeljauw met puree'],
])('who looks for “%s” finds %s', (keyword, name) => {
  expect(searchRecipes({ keyword }).map((recipe) => recipe.name.nl)).toContain(name);
});

test('named recipes come in the order in which they are named; no names are no recipes', () => {
  const recipeIds = ['R1010', 'R1024', 'R1012'];
  expect(searchRecipes({ keyword: '', recipeIds }).map(({ id }) => id)).toEqual(recipeIds);
  expect(searchRecipes({ recipeIds: [] })).toEqual([]);
});

test.each([
  ['0,5 l melk', /melk$/],
  ['2 gousses d’ail', /^Look$/],
  ['1 ui', /uien$/],
  ['400 g spaghetti', /^Spaghetti$/],
])('“%s” is bought as %s', (line, name) => {
  const [product] = searchProducts(PRODUCTS, recognise(line)?.find ?? withoutAmount(line));
  expect(product?.name.nl).toMatch(name);
});
