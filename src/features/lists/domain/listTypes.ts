import type { GetShoppingListQuery, GetShoppingListsQuery } from '@/api/schema';

/** A list as the overview knows it. */
export type ShoppingListSummary = NonNullable<GetShoppingListsQuery['lists']>['nodes'][number];

/** A list with its items. */
export type ShoppingList = NonNullable<GetShoppingListQuery['list']>;

export type ShoppingListItem = NonNullable<ShoppingList['items']>[number];

/** Null in old text items; newer ones have a product without article number. */
export type ShoppingListItemProduct = NonNullable<ShoppingListItem['product']>;
