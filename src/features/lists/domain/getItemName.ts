import type { ShoppingListItem } from './listTypes';

/** A product's name in the language of today; the item itself has the words of the day it was added. */
export const getItemName = ({ description, product }: ShoppingListItem) =>
  product?.data?.longName || description;
