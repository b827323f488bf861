import type { ListRef } from '../body/ShoppingList';

/** Scrolls as far as the end of a row lies below the window. */
export function revealRow({ current: list }: ListRef, index: number): void {
  const row = list?.getLayout(index);
  if (!list || !row) return;
  const offset = list.getAbsoluteLastScrollOffset();
  const end = list.getFirstItemOffset() + row.y + row.height;
  const hidden = end - offset - list.getWindowSize().height;
  if (hidden > 0) list.scrollToOffset({ offset: offset + hidden, animated: true });
}
