import { useMemo } from 'react';
import type { ListSubTypeV2 } from '@/api/schema';
import { useUndoableChange } from '@/app/cache/changes/useUndoableChange';
import { deleteItem } from '../changes/itemChanges';
import { createListItemsActions } from './createListItemsActions';

type List = { listId?: string | null; listSubType?: ListSubTypeV2 | null };

/** Everything that can be done to the items of one list. It shows at once, and works without a network. */
export function useShoppingListItemsActions({ listId, listSubType }: List) {
  const remove = useUndoableChange(deleteItem);
  return useMemo(
    () => createListItemsActions({ listId: listId ?? '', listSubType }, remove),
    [listId, listSubType, remove],
  );
}
