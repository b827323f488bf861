/** @jest-environment node */
import { parseCategories } from './parseCategories';

const entry = (id: string, parentId: string | null, level: number, ...amounts: number[]) => ({
  id,
  parentId,
  level,
  category: { description: id },
  total: amounts.map((amount) => ({ amount, count: 1, currency: 'EUR' })),
});

const STATISTICS = [
  entry('100', null, 1, 30, 5),
  entry('200', null, 1, 40, -20),
  entry('400', null, 1, 0, 1),
  entry('105', '100', 2, 30, 0),
  entry('151', '105', 3, 30, 0),
  entry('9999', '200', 2, 0, -20),
];

const show = (monthIndex: number, parentId: string | null) =>
  parseCategories(STATISTICS, monthIndex, parentId).map(
    ({ id, amount, icon, hasSubcategories }) => [id, amount, icon, hasSubcategories],
  );

test('a month shows what was spent on, down to what has no parts of its own', () => {
  expect(show(0, null)).toEqual([
    ['200', 40, 'CategoryNonFood', false],
    ['100', 30, 'ToolsRecipes', true],
  ]);
  expect(show(0, '100')).toEqual([['105', 30, 'CategorySoda', true]]);
  expect(show(0, '105')).toEqual([['151', 30, 'CategorySoda', false]]);
});

test('what came back stands at the end, and a number of tomorrow has an icon too', () => {
  expect(show(1, null).map(([id]) => id)).toEqual(['100', '400', '200']);
  expect(show(1, '200')).toEqual([['9999', -20, 'FunctionalOther', false]]);
});
