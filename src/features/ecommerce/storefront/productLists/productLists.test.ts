/*
 * Checks the two pure helpers that shape product lists: grouping by category and removing repeats
 * across pages.
 */
import type { YeltoBasicProduct } from '@/features/products';
import { withoutRepeats } from '../data/withoutRepeats';
import { groupByCategory } from './groupByCategory';

/**
 * The cast hides that the other fields are absent, so a helper that starts to read one of them
 * gets undefined here.
 */
const product = (id: string, categoryName?: string) =>
  ({ id, name: id, categoryName }) as YeltoBasicProduct;

test('products stand under their category, in the order of the list; without one they are left out', () => {
  const sections = groupByCategory([
    product('milk', 'Dairy'),
    product('apple', 'Fruit'),
    product('bag'),
    product('butter', 'Dairy'),
  ]);
  expect(
    sections.map(({ categoryName, data }) => [categoryName, data.map(({ id }) => id)]),
  ).toEqual([
    ['Dairy', ['milk', 'butter']],
    ['Fruit', ['apple']],
  ]);
});

test('a product on two pages keeps its first place and its latest data', () => {
  // Milk comes first and third: the result keeps position one but takes the category "New".
  const pages = [product('milk', 'Old'), product('apple'), product('milk', 'New')];
  expect(withoutRepeats(pages)).toEqual([product('milk', 'New'), product('apple')]);
});
