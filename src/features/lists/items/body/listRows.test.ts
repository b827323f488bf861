import type { ShoppingListItem } from '../../domain/listTypes';
import { getRowKey, getRowType, mapShoppingListItemsToSectionedShoppingList } from './listRows';

const section = (title: string, ids = '') => ({
  title,
  items: [...ids].map((id) => ({ id }) as ShoppingListItem),
});

test('what needs a decision stands first and what is done with last, without empty sections', () => {
  const rows = mapShoppingListItemsToSectionedShoppingList({
    unavailableItems: section('Unavailable', 'a'),
    sortedItems: [section('Drinks'), section('Dairy', 'bc')],
    unsortedItems: section('Unsorted'),
    checkedItems: section('Checked off', 'd'),
  });
  expect(rows.map(getRowKey)).toEqual(['Unavailable', 'a', 'Dairy', 'b', 'c', 'Checked off', 'd']);
  expect(rows.map(getRowType).join(' ')).toBe('section item section item item section item');
});
