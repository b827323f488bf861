/*
 * Splits the work between render and press: the undoable removal comes from a hook and is prepared
 * first, while the actions are built when a list is given.
 */
import { useUndoableChange } from '@/app/cache/changes/useUndoableChange';
import { createListItemsActions } from '../../actions/createListItemsActions';
import type { ListItemTracking } from '../../analytics/trackListItemEvents';
import { deleteItem } from '../../changes/itemChanges';
import type { ShoppingListSummary } from '../../domain/listTypes';

/** Puts the customer's own words on the list that was chosen. */
export function useAddText({ tracking }: { tracking?: ListItemTracking }) {
  const remove = useUndoableChange(deleteItem);
  // Built per call, so one function serves whichever list is passed.
  return (name: string, { id, subType }: Pick<ShoppingListSummary, 'id' | 'subType'>) =>
    createListItemsActions({ listId: id, listSubType: subType }, remove).createTextListItem({
      variables: { name },
      tracking,
    });
}
