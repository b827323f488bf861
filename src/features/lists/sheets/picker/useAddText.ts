import { useQueryClient } from '@tanstack/react-query';
import { useUndoableChange } from '@/app/cache/changes/useUndoableChange';
import { createListItemsActions } from '../../actions/createListItemsActions';
import type { ListItemTracking } from '../../analytics/trackListItemEvents';
import { deleteItem } from '../../changes/itemChanges';
import { findKnownList } from '../../data/findShownList';
import { selectTextListItemByDescription } from '../../domain/listSelectors';
import type { ShoppingListSummary } from '../../domain/listTypes';

/**
 * Puts the customer's own words on a list, once: what is there already only loses its tick. The picker may be closed by
 * the time when the list is known.
 */
export function useAddText({ tracking }: { tracking?: ListItemTracking }) {
  const client = useQueryClient();
  const remove = useUndoableChange(deleteItem);
  return async (name: string, { id, subType }: Pick<ShoppingListSummary, 'id' | 'subType'>) => {
    const list = await findKnownList(client, id);
    const item = selectTextListItemByDescription(name)({ list: list ?? null });
    const actions = createListItemsActions({ listId: id, listSubType: subType }, remove);
    if (item) actions.uncheckListItem({ variables: { item, isSwipeAction: false }, tracking });
    else actions.createTextListItem({ variables: { name }, tracking });
  };
}
