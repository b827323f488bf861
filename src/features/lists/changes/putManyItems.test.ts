import type { ShoppingListItem } from '../domain/listTypes';
import { withItems } from './putManyItems';

const item = (id: string, quantity = 1) => ({ id, product: { quantity } }) as ShoppingListItem;
const list = [item('milk'), item('bread', 2)];

test.each([
  ['new ones first, in their order', [item('eggs'), item('tea')], 'eggs 1, tea 1, milk 1, bread 2'],
  ['more of what is there, in its place', [item('bread', 3)], 'milk 1, bread 3'],
])('a list gets %s', (_what, put, shown) => {
  const names = withItems(list, put).map(({ id, product }) => `${id} ${product?.quantity}`);
  expect(names.join(', ')).toBe(shown);
});

test('a list that has them already stays the same object', () => {
  expect(withItems(list, [item('milk')])).toBe(list);
});
