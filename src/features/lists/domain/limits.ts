/** Lists in one answer. */
export const SHOPPINGLISTS_PAGESIZE = 25;

/** The server refuses the next item. */
export const MAX_AMOUNT_SHOPPINGLIST_ITEMS = 250;
