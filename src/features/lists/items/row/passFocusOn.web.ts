import { checkboxId } from '../../components/ItemCheckbox';
import type { ShoppingListItem } from '../../domain/listTypes';

/** The row has found its new place, or is gone. */
const UNTIL_DRAWN = 100;

/**
 * The keyboard's focus would go along to where a ticked item goes, and be lost with one that is removed. The next item
 * gets it, so that a list can be gone through from top to bottom.
 */
export function passFocusOn(item: ShoppingListItem, next?: ShoppingListItem): void {
  const { activeElement } = document;
  const isFocused =
    activeElement?.id === checkboxId(item.id) && activeElement.matches(':focus-visible');
  if (isFocused && next)
    setTimeout(() => document.getElementById(checkboxId(next.id))?.focus(), UNTIL_DRAWN);
}
