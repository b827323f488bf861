import type { Unit } from '@/api/schema';
import type { ListableProduct } from '../domain/listableProduct';
import type { ShoppingListItem } from '../domain/listTypes';

/** What the screen knows about the press, for instance { list: 'search results' }. It goes into the event's product. */
export type ListItemTracking = Record<string, unknown>;

export type ActionInput<Variables> = { variables: Variables; tracking?: ListItemTracking };

export type CreateListItem = {
  product: ListableProduct;
  quantity?: number | null;
  unit?: Unit | null;
};
export type CreateTextListItem = { name: string };
export type UpdateListItem = {
  item?: ShoppingListItem | null;
  quantity?: number | null;
  unit?: Unit | null;
};
export type PressedListItem = { item?: ShoppingListItem | null; isSwipeAction?: boolean };
export type SwapListItem = { swappedItem: ShoppingListItem; deletedListItem: ShoppingListItem };
