import { useQueryClient } from '@tanstack/react-query';
import { type ListSubTypeV2, Unit } from '@/api/schema';
import { useCreateMutation } from '@/app/cache/useCreateMutation';
import { createUUID } from '@/app/helpers/createUUID';
import { useSetUserError } from '@/app/store/useUserError';
import { SHOPPINGLISTS_KEYS } from '../data/queryKeys';
import {
  createShoppingListItemDocument,
  deleteShoppingListItemDocument,
  updateShoppingListItemDocument,
} from '../operations';
import type { ShoppingListItem, ShoppingListItemProduct } from '../domain/listTypes';
import type {
  ActionInput,
  CreateListItem,
  CreateTextListItem,
  PressedListItem,
  SwapListItem,
  UpdateListItem,
} from './actionInputs';

type List = { listId?: string | null; listSubType?: ListSubTypeV2 | null };

const toSend = (product: ShoppingListItemProduct | null) =>
  product && {
    technicalArticleNumber: product.technicalArticleNumber,
    quantity: product.quantity,
    unitCode: product.unitCode,
  };

/** Everything that can be done to the items of one list. For now changes show once the server has answered. */
export function useShoppingListItemsActions({ listId: id }: List) {
  const client = useQueryClient();
  const setUserError = useSetUserError();
  const listId = id ?? '';
  const callbacks = {
    onSuccess: () =>
      Promise.all([
        client.invalidateQueries({ queryKey: SHOPPINGLISTS_KEYS.shoppinglist({ id: listId }) }),
        client.invalidateQueries({ queryKey: SHOPPINGLISTS_KEYS.shoppinglists() }),
      ]),
    onError: (error: Error) => setUserError({ error }),
  };
  const create = useCreateMutation({ document: createShoppingListItemDocument, ...callbacks });
  const update = useCreateMutation({ document: updateShoppingListItemDocument, ...callbacks });
  const remove = useCreateMutation({ document: deleteShoppingListItemDocument, ...callbacks });

  const add = (description: string, product: Parameters<typeof toSend>[0] | object) =>
    create.mutate({
      listId,
      id: createUUID(),
      completedAt: null,
      createdAt: new Date().toISOString(),
      description,
      product: toSend(product as ShoppingListItemProduct),
    });
  const change = (item: ShoppingListItem) =>
    update.mutate({
      listId,
      id: item.id,
      completedAt: item.completedAt,
      createdAt: item.createdAt ?? new Date().toISOString(),
      updatedAt: new Date().toISOString(),
      description: item.description,
      product: toSend(item.product),
    });
  const toggle = ({ variables: { item } }: ActionInput<PressedListItem>) =>
    item && change({ ...item, completedAt: item.completedAt ? null : new Date().toISOString() });

  return {
    createListItem: ({ variables: { product, quantity, unit } }: ActionInput<CreateListItem>) =>
      add(product.longName ?? '', {
        technicalArticleNumber: product.technicalArticleNumber,
        quantity: quantity ?? 1,
        unitCode: unit ?? (product.orderUnit === Unit.Piece ? Unit.Piece : product.price?.unit),
      }),
    createTextListItem: ({ variables: { name } }: ActionInput<CreateTextListItem>) =>
      add(name, { technicalArticleNumber: '', quantity: 1, unitCode: Unit.Piece }),
    updateListItem({
      variables: { item, quantity, unit },
    }: ActionInput<UpdateListItem> & { optimisticAction?: () => void; onSuccess?: () => void }) {
      if (!item?.product) return;
      const product = {
        ...item.product,
        quantity: quantity ?? item.product.quantity,
        unitCode: unit ?? item.product.unitCode,
      };
      change({ ...item, completedAt: null, product });
    },
    deleteListItem: ({ variables: { item } }: ActionInput<PressedListItem>) =>
      item && remove.mutate({ listId, id: item.id }),
    swapListItem: ({ variables: { swappedItem } }: ActionInput<SwapListItem>) =>
      change(swappedItem),
    uncheckListItem: (input: ActionInput<PressedListItem>) =>
      input.variables.item?.completedAt && toggle(input),
    toggleListItemCompletionStatus: toggle,
  };
}
