/*
 * Turns sorted sections into plain text: the title, then each section that has items, then the
 * closing lines. Checked items are left out.
 */
import { formatQuantityAmount } from '@/app/numbers/formatQuantity';
import type { Translate } from '@/i18n/engine';
import type { ShoppingListItem } from '../domain/listTypes';
import type { SortedShoppingListItems } from '../sorting/sortShoppingListItems';

/** What is still to buy, as a text for anybody: the sections as on screen, an empty line between them. */
export function getExportedText(title: string, list: SortedShoppingListItems, t: Translate) {
  // The filter counts items, not lines: a section whose items all give no line still shows its
  // title.
  const sections = [list.unavailableItems, ...list.sortedItems, list.unsortedItems]
    .filter(({ items }) => items.length > 0)
    .map((section) =>
      [section.title, ...section.items.flatMap((item) => describe(item, t))].join('\n'),
    );
  const closing = `${t('ShoppingLists.Share.Export.ShareInfo')}\n${t('ShoppingLists.Share.Export.Footer')}`;
  return [title, ...sections, closing].join('\n\n');
}

function describe({ product, description }: ShoppingListItem, t: Translate): string[] {
  // An empty name falls through to the next one as well, which ?? wouldn't do.
  const text = product?.data?.longName || product?.data?.name || description;
  const count = product?.quantity;
  // No text, no unit or a quantity of 0 gives an empty array, which flatMap drops without leaving
  // an empty line.
  if (!text || !count || !product.unitCode) return [];
  const unit = t(`Global.ListUnits.${product.unitCode}`, { count });
  return [`- ${text} : ${formatQuantityAmount(count)} ${unit}`];
}
