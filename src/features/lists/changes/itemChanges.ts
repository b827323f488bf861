import {
  type CreateOrUpdateListItemsMutation,
  type CreateShoppingListItemMutation,
  type DeleteShoppingListItemMutation,
  EnsignCountryCode,
  Unit,
  type UpdateShoppingListItemMutation,
} from '@/api/schema';
import { defineChange } from '@/app/cache/changes/defineChange';
import { getFirstErrorExtensions, isNotFoundClientError } from '@/app/server/clientError';
import { LIMIT_REACHED_ERROR_STATUS_CODE } from '@/app/server/limitReached';
import { translate } from '@/i18n/engine';
import { MAX_AMOUNT_SHOPPINGLIST_ITEMS } from '../domain/limits';
import type {
  ShoppingListItem,
  ShoppingListItemProduct,
  ShoppingListSummary,
} from '../domain/listTypes';
import {
  createOrUpdateListItemsDocument,
  createShoppingListItemDocument,
  deleteShoppingListItemDocument,
  getShoppingListItemsDocument,
  updateShoppingListItemDocument,
} from '../operations';
import {
  editConversion,
  editItems,
  editSummary,
  IN_OVERVIEW,
  inConversion,
  inList,
  type Overview,
} from './shownLists';
import { addDifference, type Difference } from './summary';

/** All that happens to an item names it and its list, and says what it means to the overview. */
type ItemChange = {
  listId: string;
  item: Pick<ShoppingListItem, 'id' | 'description' | 'createdAt'>;
  at: string;
  difference?: Difference;
  /** In the customer's language: the item may have been added by somebody who speaks another. */
  name?: string;
};

const touches = ({ item, listId }: ItemChange) => [item.id, listId];
const describe = ({ item, name }: ItemChange) => name ?? item.description;

const showInOverview = (overview: Overview, { listId, difference }: ItemChange) =>
  difference ? editSummary(overview, listId, (list) => addDifference(list, difference)) : overview;

const ADDS_UP = { addsUp: true };

const toInput = ({ technicalArticleNumber, quantity, unitCode }: ShoppingListItemProduct) => ({
  technicalArticleNumber,
  quantity,
  unitCode,
});

type CreateItem = ItemChange & {
  item: ShoppingListItem;
  /** As far as the customer could see. */
  isListFull: boolean;
  isListShared: boolean;
};

export const createItem = defineChange<CreateItem, CreateShoppingListItemMutation>({
  name: 'lists.createItem',
  isCreation: true,
  touches,
  describe,
  topic: () => 'Create List item error',
  send: ({ listId, item, at }, { request }) =>
    request(createShoppingListItemDocument, {
      listId,
      id: item.id,
      completedAt: item.completedAt,
      createdAt: item.createdAt ?? at,
      description: item.description,
      ...(item.product && { product: toInput(item.product) }),
    }),
  explain(error, { isListFull, isListShared }) {
    const { status } = getFirstErrorExtensions(error) ?? {};
    if (status === LIMIT_REACHED_ERROR_STATUS_CODE && isListFull)
      return translate('errors:ShoppingLists.AddToList.LimitIsReached');
    return isNotFoundClientError(error) && isListShared
      ? translate('errors:ShoppingLists.Shared.FetchFailed')
      : undefined;
  },
})
  .showIn(
    inList,
    (answer, { item, at }) =>
      editItems(answer, at, (items) =>
        items.length >= MAX_AMOUNT_SHOPPINGLIST_ITEMS || items.some(({ id }) => id === item.id)
          ? items
          : [item, ...items],
      ),
    // Somebody else has made room for it.
    { hasCounts: ({ isListFull }) => isListFull },
  )
  .showIn(IN_OVERVIEW, showInOverview, ADDS_UP);

const replace = (
  items: readonly ShoppingListItem[],
  id: string,
  edit: (item: ShoppingListItem) => ShoppingListItem,
) => {
  const place = items.findIndex((item) => item.id === id);
  const before = items[place];
  const after = before && edit(before);
  return after === before ? items : items.toSpliced(place, 1, after!);
};

const without = (items: readonly ShoppingListItem[], item: { id: string }) =>
  items.some(({ id }) => id === item.id) ? items.filter(({ id }) => id !== item.id) : items;

/** The amount, or another product in the item's place. */
export const updateItem = defineChange<
  ItemChange & {
    item: ShoppingListItem;
    isOtherProduct?: boolean;
    /** It was ticked off, and the customer wants some more. */
    takesTickAway?: boolean;
  },
  UpdateShoppingListItemMutation
>({
  name: 'lists.updateItem',
  touches,
  describe,
  topic: ({ isOtherProduct }) =>
    isOtherProduct ? 'Swap list item error' : 'Update List item error',
  async send({ listId, item, at, takesTickAway }, { request }) {
    // Somebody else may have bought it meanwhile. A tick that isn't sent would go.
    const { listItems } = takesTickAway
      ? { listItems: null }
      : await request(getShoppingListItemsDocument, { id: listId });
    return request(updateShoppingListItemDocument, {
      listId,
      id: item.id,
      createdAt: item.createdAt ?? at,
      completedAt: listItems?.find(({ id }) => id === item.id)?.completedAt ?? null,
      updatedAt: at,
      description: item.description,
      ...(item.product && { product: toInput(item.product) }),
    });
  },
})
  .showIn(inList, (answer, { item, at, takesTickAway }) =>
    editItems(answer, at, (items) =>
      replace(items, item.id, (before) => {
        const completedAt = takesTickAway ? null : before.completedAt;
        const after = { ...item, completedAt };
        return isSame(before, after) ? before : merge(before, after);
      }),
    ),
  )
  // Whoever changes an amount and moves the list at once is ahead of the server.
  .showIn(inConversion, (answer, { item, isOtherProduct }) =>
    isOtherProduct
      ? answer
      : editConversion(answer, (items) =>
          replace(items, item.id, (before) =>
            isSame(before, item) ? before : merge(before, item),
          ),
        ),
  )
  .showIn(IN_OVERVIEW, showInOverview, ADDS_UP);

const isSame = (one: ShoppingListItem, other: ShoppingListItem) =>
  one.description === other.description &&
  one.completedAt === other.completedAt &&
  one.product?.technicalArticleNumber === other.product?.technicalArticleNumber &&
  one.product?.quantity === other.product?.quantity &&
  one.product?.unitCode === other.product?.unitCode;

/** Each copy of a list keeps what it knows of the product: its own store's price and aisle. */
function merge(before: ShoppingListItem, item: ShoppingListItem): ShoppingListItem {
  if (!item.product) return { ...item, product: before.product };
  const isSameProduct =
    before.product?.technicalArticleNumber === item.product.technicalArticleNumber;
  const data = isSameProduct ? before.product!.data : item.product.data;
  return { ...item, product: { ...item.product, data } };
}

/**
 * Ticks an item off, or takes the tick away. The product isn't sent, so that it keeps the amount that somebody else
 * may have changed meanwhile.
 */
export const tickItem = defineChange<
  ItemChange & { completedAt: string | null },
  UpdateShoppingListItemMutation
>({
  name: 'lists.tickItem',
  touches,
  describe,
  topic: () => 'Update List item error',
  send: ({ listId, item, completedAt, at }, { request }) =>
    request(updateShoppingListItemDocument, {
      listId,
      id: item.id,
      createdAt: item.createdAt ?? at,
      completedAt,
      updatedAt: at,
      description: item.description,
    }),
})
  .showIn(inList, (answer, { item, completedAt, at }) =>
    editItems(answer, at, (items) =>
      replace(items, item.id, (before) =>
        before.completedAt === completedAt ? before : { ...before, completedAt, updatedAt: at },
      ),
    ),
  )
  .showIn(inConversion, (answer, { item, completedAt }) =>
    completedAt ? editConversion(answer, (items) => without(items, item)) : answer,
  )
  .showIn(IN_OVERVIEW, showInOverview, ADDS_UP);

export const deleteItem = defineChange<ItemChange, DeleteShoppingListItemMutation>({
  name: 'lists.deleteItem',
  isRemoval: true,
  touches,
  describe,
  topic: () => 'Delete List item error',
  send: ({ listId, item }, { request }) =>
    request(deleteShoppingListItemDocument, { listId, id: item.id }),
})
  .showIn(inList, (answer, { item, at }) => editItems(answer, at, (items) => without(items, item)))
  // As long as it can be undone, the server still has it.
  .showIn(inConversion, (answer, { item }) =>
    editConversion(answer, (items) => without(items, item)),
  )
  .showIn(IN_OVERVIEW, showInOverview, ADDS_UP);

type Items = readonly ShoppingListItem[];

/** Of the customer's own words. */
const NO_PRODUCT = { technicalArticleNumber: '', quantity: 1, unitCode: Unit.Piece };

/** What the list has of them takes the new form in its place; the others come first. */
export const putInto = (shown: Items, items: Items): Items =>
  items.reduceRight((list, item) => {
    if (!list.some(({ id }) => id === item.id)) return [item, ...list];
    return replace(list, item.id, (before) =>
      isSame(before, item) ? before : merge(before, item),
    );
  }, shown);

const hasAny = (items: readonly { id: string }[], ids: readonly string[]) =>
  items.some(({ id }) => ids.includes(id));

/** Many items in one request, each as it is to stand on the list. */
export const putItems = defineChange<
  {
    listId: string;
    name: string;
    items: Items;
    at: string;
    /** Of the list with these items, as far as the customer could see. */
    summary?: Partial<ShoppingListSummary>;
    /** Ids of others that were to take their place: is one of them on the list, these stay off it. */
    replacedBy?: readonly string[];
  },
  CreateOrUpdateListItemsMutation | undefined
>({
  name: 'lists.putItems',
  touches: ({ listId, items }) => [listId, ...items.map(({ id }) => id)],
  describe: ({ name }) => name,
  topic: () => 'something went wrong while creating or updating list items',
  offersRetry: true,
  async send({ listId, items, at, replacedBy }, { request }) {
    if (replacedBy) {
      const { listItems } = await request(getShoppingListItemsDocument, { id: listId });
      if (hasAny(listItems ?? [], replacedBy)) return undefined;
    }
    return request(createOrUpdateListItemsDocument, {
      listId,
      items: items.map(({ id, description, createdAt, completedAt, product }) => ({
        id,
        description,
        createdAt: createdAt ?? at,
        completedAt,
        product: product ? toInput(product) : NO_PRODUCT,
      })),
      ignoreExistingQuantity: true,
      placeId: '',
      ensignCountryCode: EnsignCountryCode.HarvelBelgium,
    });
  },
})
  .showIn(
    inList,
    (answer, { items, at, replacedBy = [] }) =>
      editItems(answer, at, (shown) => (hasAny(shown, replacedBy) ? shown : putInto(shown, items))),
    // They can be products that this copy of the list knows nothing about.
    { hasCounts: true },
  )
  .showIn(
    IN_OVERVIEW,
    (overview, { listId, summary }) =>
      summary ? editSummary(overview, listId, (list) => ({ ...list, ...summary })) : overview,
    { hasCounts: true },
  );
