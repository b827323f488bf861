import { checkboxId } from '../../components/ItemCheckbox';
import type { ShoppingListItem } from '../../domain/listTypes';

/** The row has found its new place, or is gone. */
const UNTIL_DRAWN = 100;

/**
 * The keyboard's focus would go along to where a ticked item goes, and be lost with one that is removed. The next item
 * gets it, so that a list can be gone through from top to bottom.
 */
export function passFocusOn(next?: ShoppingListItem): void {
  // A field shows its focus after a touch as well.
  const isKeyboardUsed = document.activeElement?.matches(':focus-visible:not(input)');
  if (isKeyboardUsed && next)
    setTimeout(() => document.getElementById(checkboxId(next.id))?.focus(), UNTIL_DRAWN);
}
