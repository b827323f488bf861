import { getItemName } from './getItemName';
import type { ShoppingListItem } from './listTypes';

/** A list item as the row of a product shows it; the customer's own words are a product without number and picture. */
export const mapShoppingListItemToTransversalProduct = (item: ShoppingListItem) => ({
  technicalArticleNumber: item.product?.technicalArticleNumber ?? '',
  longName: getItemName(item),
  image: item.product?.data?.image,
});
