/** @jest-environment node */
import { organizeProductsWithCategoryHeaders } from './organizeProductsWithCategoryHeaders';

const product = (name: string, topCategoryId?: string, walkRouteSequenceNumber?: number) => ({
  name,
  topCategoryId,
  walkRouteSequenceNumber,
});
/**
 * Soap has no category, and the category of tea is in none of the lists below: the two ways to end
 * up unsorted.
 */
const BREAD = product('bread', 'bakery');
const SOAP = product('soap', undefined, 7);
const MILK = product('milk', 'dairy');
const TEA = product('tea', 'drinks');
const ROLLS = product('rolls', 'bakery');

const organize = (categories: { id: string; name: string }[]) =>
  organizeProductsWithCategoryHeaders(categories, [BREAD, SOAP, MILK, TEA, ROLLS], {
    unsortedTitle: 'Unsorted',
    getIcon: () => 'FunctionalOther',
  }).map((entry) => ('title' in entry ? `# ${entry.title}` : entry.name));

test('products stand under their category, in its order; the rest follows the walking route', () => {
  const categories = [
    { id: 'dairy', name: 'Dairy' },
    { id: 'empty', name: 'Empty' },
    { id: 'bakery', name: 'Bakery' },
  ];
  // "Empty" gets no header. Tea has no route number and counts as 0, so it moves ahead of soap
  // with 7, although soap was given first.
  expect(organize(categories)).toEqual([
    '# Dairy',
    'milk',
    '# Bakery',
    'bread',
    'rolls',
    '# Unsorted',
    'tea',
    'soap',
  ]);
});

test('without any category nothing is lost', () => {
  // Five products and the one header above them.
  expect(organize([])).toHaveLength(6);
});
