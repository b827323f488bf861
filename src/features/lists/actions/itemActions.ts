import type { MadeChange } from '@/app/cache/changes/defineChange';
import { UNSAFE_QUERY_CLIENT_REF as client } from '@/app/cache/queryClient';
import { createUUID } from '@/app/helpers/createUUID';
import { createItem, tickItem, updateItem } from '../changes/itemChanges';
import { compare } from '../changes/summary';
import { findShownList } from '../data/findShownList';
import { MAX_AMOUNT_SHOPPINGLIST_ITEMS } from '../domain/limits';
import { getItemName } from '../domain/getItemName';
import type { ShoppingListItem, ShoppingListItemProduct } from '../domain/listTypes';

type Items = readonly ShoppingListItem[];

/** What every change to an item says of its list. */
export function describeChange(listId: string, edit: (items: Items) => Items) {
  const items = findShownList(client, listId)?.items;
  return {
    listId,
    at: new Date().toISOString(),
    difference: items ? compare(items, edit(items)) : undefined,
  };
}

const replace = (item: ShoppingListItem) => (items: Items) =>
  items.map((each) => (each.id === item.id ? item : each));

/** Lists keep what they know of a product, so an item needn't be stored with all of it. */
const withoutData = (item: ShoppingListItem): ShoppingListItem => ({
  ...item,
  product: item.product && { ...item.product, data: null },
});

/** A full list shows nothing, but the server is asked: somebody else may have made room. */
export function addItem(
  listId: string,
  description: string,
  product: ShoppingListItemProduct,
  isOneOfMany = false,
) {
  const list = findShownList(client, listId);
  const isListFull = (list?.items?.length ?? 0) >= MAX_AMOUNT_SHOPPINGLIST_ITEMS;
  const item: ShoppingListItem = {
    id: createUUID(),
    description,
    product,
    completedAt: null,
    createdAt: new Date().toISOString(),
    updatedAt: null,
  };
  const { answer } = createItem({
    ...describeChange(listId, (items) => (isListFull ? items : [item, ...items])),
    item,
    // The others can fill a list that had room.
    isListFull: isListFull || isOneOfMany,
    isListShared: list?.isShared ?? false,
  });
  return { answer, isListFull };
}

export function toggleItem(listId: string, item: ShoppingListItem) {
  const completedAt = item.completedAt ? null : new Date().toISOString();
  return tickItem({
    ...describeChange(listId, replace({ ...item, completedAt })),
    item: withoutData(item),
    name: getItemName(item),
    completedAt,
  });
}

const findItem = (listId: string, { id }: ShoppingListItem) =>
  findShownList(client, listId)?.items?.find((item) => item.id === id);

const isTicked = (item?: ShoppingListItem) => Boolean(item?.completedAt);

/** Another product in the same place. */
export const swapItem = (listId: string, item: ShoppingListItem) =>
  updateItem({
    ...describeChange(listId, replace(item)),
    item,
    isOtherProduct: true,
    takesTickAway: isTicked(findItem(listId, item)),
  });

/** How long a customer may take between two presses on plus. */
const PAUSE = 500;
const held = new Map<string, MadeChange<unknown>>();

/** Shows at once; of several in a row only the last one is sent. */
export function changeAmount(listId: string, item: ShoppingListItem) {
  held.get(item.id)?.undo();
  const before = findItem(listId, item);
  const made = updateItem(
    {
      ...describeChange(listId, replace(item)),
      item: withoutData(item),
      name: getItemName(item),
      takesTickAway: isTicked(before),
    },
    { holdFor: PAUSE },
  );
  held.set(item.id, made);
  return { answer: made.answer, before };
}
