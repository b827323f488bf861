/*
 * Opens the name sheet for an existing list, filled with its present name. The same close serves
 * for dismissing and for a successful rename, so both end the sheet.
 */
import { useShoppingListName } from '../data/shoppingList';
import { CreateOrEditTransversalListBottomSheet } from './CreateOrEditTransversalListBottomSheet';
import { useNameSheet } from '@/ui/sheets/useNameSheet';

export function useEditListNameBottomSheet({ listId }: { listId: string }) {
  const showNameSheet = useNameSheet();
  const { name } = useShoppingListName({ listId });
  return () =>
    showNameSheet((close) => (
      <CreateOrEditTransversalListBottomSheet
        listId={listId}
        listName={name}
        onClose={close}
        onUpdateSuccessHandler={close}
      />
    ));
}
