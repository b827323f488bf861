/** @jest-environment node */
import { LanguageType } from '@/api/schema/enums';
import { formatIngredientName, getServingsFactor } from './ingredientTexts';

const { Nl, Fr, En } = LanguageType;
/**
 * Without a unit, the word form can be seen only in the name.
 */
const EGG = { name: { singular: 'egg', plural: 'eggs' }, unit: null };
/**
 * The name is the same in both forms, so here only the unit tells which form was chosen.
 */
const MILK = {
  name: { singular: 'milk', plural: 'milk' },
  unit: { singular: 'cup', plural: 'cups' },
};

// Each row holds an ingredient, the factor and the texts for Dutch, French and English in that
// order. The amount of 0.5 times 3 gives 1.5, where Dutch already takes the plural and French
// still the singular.
test.each([
  ['half of one', { ...EGG, amount: 1 }, 2 / 4, ['0,5 egg', '0,5 egg', '0,5 eggs']],
  ['one', { ...EGG, amount: 1 }, 1, ['1 egg', '1 egg', '1 eggs']],
  [
    'one and a half',
    { ...MILK, amount: 0.5 },
    3,
    ['1,5 cups milk', '1,5 cup milk', '1,5 cups milk'],
  ],
  ['a third', { ...EGG, amount: 1 }, 1 / 3, ['0,33 egg', '0,33 egg', '0,33 eggs']],
  ['no amount', { ...MILK, amount: null }, 5, ['cup milk', 'cup milk', 'cup milk']],
  ['nothing', { ...EGG, amount: 0 }, 1, ['0 egg', '0 egg', '0 eggs']],
])('%s', (_name, ingredient, factor, [nl, fr, en]) => {
  expect(formatIngredientName(ingredient, factor, Nl)).toBe(nl);
  expect(formatIngredientName(ingredient, factor, Fr)).toBe(fr);
  expect(formatIngredientName(ingredient, factor, En)).toBe(en);
});

// The zero in the second row stands for a missing number of servings; dividing by it would give
// Infinity.
test.each([
  ['for more guests more is needed', 6, 4, 1.5],
  ['a recipe that names no servings is cooked as often as the customer says', 3, 0, 3],
])('%s', (_name, servings, numberOfServings, factor) => {
  expect(getServingsFactor(servings, numberOfServings)).toBe(factor);
});
