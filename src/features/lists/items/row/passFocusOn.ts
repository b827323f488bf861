import type { ShoppingListItem } from '../../domain/listTypes';

/** Phones find the next row by themselves. */
export const passFocusOn = (_next?: ShoppingListItem) => {};
