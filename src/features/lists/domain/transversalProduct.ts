import type { ShoppingListItem } from './listTypes';

/** A list item as the row of a product shows it; the customer's own words are a product without number and picture. */
export const mapShoppingListItemToTransversalProduct = ({
  product,
  description,
}: ShoppingListItem) => ({
  technicalArticleNumber: product?.technicalArticleNumber ?? '',
  longName: description,
  image: product?.data?.image,
});
