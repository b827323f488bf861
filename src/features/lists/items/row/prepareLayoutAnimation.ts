import type { ListRef } from '../body/ShoppingList';

/** Only iOS moves the rows of such a list without mistakes. */
export const prepareLayoutAnimation = (_list: ListRef) => {};
