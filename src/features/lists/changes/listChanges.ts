import {
  type CreateShoppingListMutation,
  type DeleteShoppingListMutation,
  type GetShoppingListQuery,
  ListSubTypeV2,
  type UpdateShoppingListMutation,
} from '@/api/schema';
import { defineChange } from '@/app/cache/changes/defineChange';
import type { Server } from '@/app/cache/changes/definition';
import { isNotFoundClientError } from '@/app/server/clientError';
import type { ShoppingListSummary } from '../domain/listTypes';
import {
  completeAllShoppingListItemsDocument,
  createShoppingListDocument,
  deleteShoppingListDocument,
  deleteShoppingListItemDocument,
  getShoppingListItemsDocument,
  removeAllListItemsDocument,
  updateShoppingListDocument,
  updateShoppingListItemDocument,
} from '../operations';
import { editItems, editSummary, IN_OVERVIEW, inList, type Overview, putOnTop } from './shownLists';

type ListChange = { listId: string; name: string; at: string };

const touches = ({ listId }: ListChange) => [listId];
const describe = ({ name }: ListChange) => name;

const newList = ({ listId, name }: ListChange): ShoppingListSummary => ({
  id: listId,
  name,
  subType: ListSubTypeV2.Transversal,
  thumbnails: [],
  isShared: false,
  isOwner: true,
  membersCount: 0,
  totalItems: 0,
  totalUncheckedItems: 0,
});

/** A list of the customer's own. One of a brand comes with the choice of a store, for which the server is needed. */
export const createList = defineChange<ListChange, CreateShoppingListMutation>({
  name: 'lists.createList',
  isCreation: true,
  touches,
  describe,
  send: ({ listId, name, at }, { request }) =>
    request(createShoppingListDocument, {
      id: listId,
      name,
      subTypeV2: ListSubTypeV2.Transversal,
      createdAt: at,
    }),
})
  .showIn(inList, (answer) => answer, {
    startWith: (input): GetShoppingListQuery => ({
      list: { ...newList(input), createdAt: input.at, updatedAt: input.at, items: [] },
    }),
  })
  .showIn(IN_OVERVIEW, (overview: Overview, input) => putOnTop(overview, newList(input)), {
    startWith: (): Overview => ({
      pages: [{ lists: { nodes: [], pageInfo: { page: 1, size: 1, total: 1 } } }],
      pageParams: [undefined],
    }),
  });

export const renameList = defineChange<ListChange, UpdateShoppingListMutation>({
  name: 'lists.renameList',
  lastWins: true,
  touches,
  describe,
  send: ({ listId, name, at }, { request }) =>
    request(updateShoppingListDocument, { id: listId, name, updatedAt: at }),
})
  .showIn(inList, (answer, { name, at }) =>
    !answer.list || answer.list.name === name
      ? answer
      : { ...answer, list: { ...answer.list, name, updatedAt: at } },
  )
  .showIn(IN_OVERVIEW, (overview, { listId, name }) =>
    editSummary(overview, listId, (list) => ({ ...list, name })),
  );

/**
 * Changes all items at once, perhaps hours after the press: what others have put on the list or ticked off by then is
 * theirs.
 */
type ManyItems = ListChange & {
  /** What stood there, or was ticked off, at the press. Nothing for a list that wasn't known. */
  itemIds?: readonly string[];
  /** The newest tick at the press. A later one is of somebody who has bought the thing once more. */
  lastTick?: number;
};

type Ticked = { id: string; completedAt?: string | null };

const isMeant = ({ itemIds, lastTick }: ManyItems, { id, completedAt }: Ticked) =>
  (itemIds?.includes(id) ?? true) && !(lastTick && Date.parse(completedAt ?? '') > lastTick);

/** The items to change one by one, for there are others as well. Without others the server can do it in one go. */
async function findAmongOthers(
  input: ManyItems,
  { request }: Server,
  { completedOnly }: { completedOnly: boolean },
) {
  if (!input.itemIds) return undefined;
  const { listItems } = await request(getShoppingListItemsDocument, { id: input.listId });
  const items = (listItems ?? []).filter(({ completedAt }) => !completedOnly || completedAt);
  const meant = items.filter((item) => isMeant(input, item));
  return meant.length < items.length ? meant : undefined;
}

/** Somebody else may have removed it a moment earlier. */
function ignoreGone(error: unknown) {
  if (!isNotFoundClientError(error)) throw error;
}

/** Removes all items, or those that are ticked off. */
export const clearList = defineChange<ManyItems & { completedOnly: boolean }>({
  name: 'lists.clearList',
  touches,
  describe,
  async send(input, server) {
    const { listId, completedOnly } = input;
    const items = await findAmongOthers(input, server, { completedOnly });
    if (!items) return server.request(removeAllListItemsDocument, { id: listId, completedOnly });
    for (const { id } of items)
      await server.request(deleteShoppingListItemDocument, { listId, id }).catch(ignoreGone);
    return undefined;
  },
})
  .showIn(inList, (answer, input) =>
    editItems(answer, input.at, (items) => {
      const left = items.filter(
        (item) => !isMeant(input, item) || (input.completedOnly && !item.completedAt),
      );
      return left.length === items.length ? items : left;
    }),
  )
  .showIn(
    IN_OVERVIEW,
    (overview, { listId, completedOnly }) =>
      editSummary(overview, listId, (list) =>
        completedOnly
          ? { ...list, totalItems: list.totalUncheckedItems }
          : { ...list, totalItems: 0, totalUncheckedItems: 0, thumbnails: [] },
      ),
    { hasCounts: true },
  );

/** Takes the ticks away. */
export const resetList = defineChange<ManyItems>({
  name: 'lists.resetList',
  touches,
  describe,
  async send(input, server) {
    const { listId, at } = input;
    const items = await findAmongOthers(input, server, { completedOnly: true });
    if (!items)
      return server.request(completeAllShoppingListItemsDocument, { listId, reset: true });
    for (const { id, createdAt, description } of items)
      await server
        .request(updateShoppingListItemDocument, {
          listId,
          id,
          createdAt: createdAt ?? at,
          completedAt: null,
          updatedAt: at,
          description,
        })
        .catch(ignoreGone);
    return undefined;
  },
})
  .showIn(inList, (answer, input) =>
    editItems(answer, input.at, (items) => {
      const after = items.map((item) =>
        item.completedAt && isMeant(input, item)
          ? { ...item, completedAt: null, updatedAt: input.at }
          : item,
      );
      return after.some((item, place) => item !== items[place]) ? after : items;
    }),
  )
  .showIn(
    IN_OVERVIEW,
    (overview, { listId }) =>
      editSummary(overview, listId, (list) => ({ ...list, totalUncheckedItems: list.totalItems })),
    { hasCounts: true },
  );

export const deleteList = defineChange<ListChange, DeleteShoppingListMutation>({
  name: 'lists.deleteList',
  isRemoval: true,
  touches,
  describe,
  send: ({ listId }, { request }) => request(deleteShoppingListDocument, { id: listId }),
}).showIn(IN_OVERVIEW, (overview, { listId }) => editSummary(overview, listId, () => undefined));
