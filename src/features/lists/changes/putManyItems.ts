import type {
  CreateOrUpdateListItemsMutation,
  CreateOrUpdateListItemsMutationVariables,
} from '@/api/schema';
import { defineSave } from '@/app/cache/defineSave';
import type { ShoppingListItem } from '../domain/listTypes';
import { createOrUpdateListItemsDocument } from '../operations';
import { editItems, IN_OVERVIEW, inList } from './shownLists';

type Reply = CreateOrUpdateListItemsMutation['createOrUpdateListItems'];

/** Many things at once. The server decides which are there already, so they show once it has answered. */
export const putManyItems = defineSave<CreateOrUpdateListItemsMutationVariables, Reply>({
  name: 'lists.putManyItems',
  send: async (input, { request }) =>
    (await request(createOrUpdateListItemsDocument, input)).createOrUpdateListItems,
  // Items with the same ids aren't added twice.
  find: 'sendAgain',
  outdates: (input) => [inList(input), IN_OVERVIEW],
}).showIn(inList, (answer, _input, reply) =>
  editItems(answer, new Date().toISOString(), (items) => withItems(items, reply?.items ?? [])),
);

/** The new ones stand first, as the server puts them. */
export function withItems(
  items: readonly ShoppingListItem[],
  put: readonly ShoppingListItem[],
): readonly ShoppingListItem[] {
  const isIn = (wanted: ShoppingListItem) =>
    items.some(
      ({ id, product }) => id === wanted.id && product?.quantity === wanted.product?.quantity,
    );
  if (put.every(isIn)) return items;
  const byId = new Map(put.map((item) => [item.id, item]));
  const isKnown = ({ id }: ShoppingListItem) => items.some((item) => item.id === id);
  return [
    ...put.filter((item) => !isKnown(item)),
    ...items.map((item) => byId.get(item.id) ?? item),
  ];
}
