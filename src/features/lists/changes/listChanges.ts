import {
  type CompleteAllShoppingListItemsMutation,
  type CreateShoppingListMutation,
  type DeleteShoppingListMutation,
  type GetShoppingListQuery,
  ListSubTypeV2,
  type RemoveAllListItemsMutation,
  type UpdateShoppingListMutation,
} from '@/api/schema';
import { defineChange } from '@/app/cache/changes/defineChange';
import type { ShoppingListSummary } from '../domain/listTypes';
import {
  completeAllShoppingListItemsDocument,
  createShoppingListDocument,
  deleteShoppingListDocument,
  removeAllListItemsDocument,
  updateShoppingListDocument,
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

/** Removes all items, or those that are ticked off. */
export const clearList = defineChange<
  ListChange & { completedOnly: boolean },
  RemoveAllListItemsMutation
>({
  name: 'lists.clearList',
  touches,
  describe,
  send: ({ listId, completedOnly }, { request }) =>
    request(removeAllListItemsDocument, { id: listId, completedOnly }),
})
  .showIn(inList, (answer, { completedOnly, at }) =>
    editItems(answer, at, (items) => {
      const left = completedOnly ? items.filter(({ completedAt }) => !completedAt) : [];
      return left.length === items.length ? items : left;
    }),
  )
  .showIn(IN_OVERVIEW, (overview, { listId, completedOnly }) =>
    editSummary(overview, listId, (list) =>
      completedOnly
        ? { ...list, totalItems: list.totalUncheckedItems }
        : { ...list, totalItems: 0, totalUncheckedItems: 0, thumbnails: [] },
    ),
  );

/** Takes the ticks away. */
export const resetList = defineChange<ListChange, CompleteAllShoppingListItemsMutation>({
  name: 'lists.resetList',
  touches,
  describe,
  send: ({ listId }, { request }) =>
    request(completeAllShoppingListItemsDocument, { listId, reset: true }),
})
  .showIn(inList, (answer, { at }) =>
    editItems(answer, at, (items) =>
      items.some(({ completedAt }) => completedAt)
        ? items.map((item) => ({ ...item, completedAt: null, updatedAt: at }))
        : items,
    ),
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
