/*
 * Puts the edge cases of the export into one sorted list and compares the whole text, empty lines
 * included.
 */
import { Unit } from '@/api/schema/enums';
import { showLanguage, translate } from '@/i18n/engine';
import type { ShoppingListItem } from '../domain/listTypes';
import { getExportedText } from './exportedText';

/**
 * The description differs from the long name, so a line built from the wrong field would show as
 * "about Bread".
 */
const item = (longName: string, quantity = 1, unitCode: Unit = Unit.Piece) =>
  ({
    description: `about ${longName}`,
    product: { quantity, unitCode, data: { longName } },
  }) as unknown as ShoppingListItem;

const section = (title: string, ...items: ShoppingListItem[]) => ({ title, items });

test('a list as a text for anybody', async () => {
  // Units and closing lines come from the translations, so the language has to be there before the
  // text is made.
  await showLanguage('en');
  // Without a product there is no quantity and so no line, yet the section holds one item and
  // keeps its title.
  const words = { description: 'older words', product: null } as ShoppingListItem;
  const text = getExportedText(
    'Harvel list',
    {
      isLoading: false,
      numberOfUncheckedItems: 5,
      checkedItems: section('Checked off', item('Bread')),
      unavailableItems: section('Unavailable', item('Organic yoghurt')),
      sortedItems: [
        section('Dairy', item('Milk 1 l', 2), item('Cheese', 0.5, Unit.Kilogram), item('Egg', 0)),
        section('Drinks'),
      ],
      unsortedItems: section('Unsorted', words),
    },
    translate,
  );
  expect(text).toBe(`Harvel list

Unavailable
- Organic yoghurt : 1 st.

Dairy
- Milk 1 l : 2 st.
- Cheese : 0,5 Kg

Unsorted

Shared via the Yelto app
Easily share your shopping lists with friends and family via the Yelto app`);
});
