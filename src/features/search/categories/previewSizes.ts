/** Of a card in the overview of favourites, as far as its list can know before drawing. */
export const LIST_ITEM_HEIGHT = 170;

/** Products in a preview. */
export const MAX_PREVIEW_ITEMS = 6;
