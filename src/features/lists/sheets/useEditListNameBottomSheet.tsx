import { useShoppingListName } from '../data/shoppingList';
import { CreateOrEditTransversalListBottomSheet } from './CreateOrEditTransversalListBottomSheet';
import { useNameSheet } from '@/ui/sheets/useNameSheet';

export function useEditListNameBottomSheet({ listId }: { listId: string }) {
  const { showNameSheet, closeNameSheet } = useNameSheet();
  const { name } = useShoppingListName({ listId });
  return () =>
    showNameSheet(
      <CreateOrEditTransversalListBottomSheet
        listId={listId}
        listName={name}
        onClose={closeNameSheet}
        onUpdateSuccessHandler={closeNameSheet}
      />,
    );
}
