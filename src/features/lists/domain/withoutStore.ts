import type { GetShoppingListQuery } from '@/api/schema';
import type { ShoppingListItem } from './listTypes';

/** The same items, without what only the store knows for which they were asked. */
export const withoutStore = ({ list }: GetShoppingListQuery): GetShoppingListQuery => ({
  list: list && { ...list, items: list.items?.map(forgetStore) ?? null },
});

function forgetStore(item: ShoppingListItem): ShoppingListItem {
  if (!item.product?.data) return item;
  const data = {
    ...item.product.data,
    // Most products are in every store, and in none are they where they were in the other.
    isAvailable: true,
    walkRouteSequenceNumber: null,
    price: null,
    price2: null,
    promotions: [],
  };
  return { ...item, product: { ...item.product, data } };
}
