import type { ShoppingListItem } from '../../domain/listTypes';

/** As what a row shows its item. */
export type RowKind = 'checked' | 'unavailable' | 'text' | 'product';

export function getRowKind({ completedAt, product }: ShoppingListItem): RowKind {
  if (completedAt) return 'checked';
  // Who hasn't asked a store doesn't know.
  if (product?.data) return product.data.isAvailable === false ? 'unavailable' : 'product';
  // A product that the store has never heard of.
  return product?.technicalArticleNumber ? 'unavailable' : 'text';
}
