/*
 * Joins the explaining alert to the sharing sheet: confirming the alert starts shareList, and the
 * list's sub type, looked up here from its id, goes to both the sheet and the tracking.
 */
import { handleShareListBottomsheetTracking } from '../analytics/trackListPopups';
import { useShoppingListSubType } from '../data/shoppingList';
import { useSharedShoppingListAlert } from '../sheets/useSharedShoppingListAlert';
import { useListSharingSheet } from './useListSharingSheet';

/** Says what sharing means before the first invitation. */
export function useStartListSharingBottomSheet({ listId }: { listId: string }) {
  const showAlert = useSharedShoppingListAlert();
  const { listSubType } = useShoppingListSubType({ listId });
  const shareList = useListSharingSheet({ listId, listSubType });
  return () =>
    showAlert({
      type: 'Share',
      // Bound here because the alert reports just the event, without knowing the list.
      trackingMethod: (event) => handleShareListBottomsheetTracking(event, listSubType),
      onPress: () => void shareList(),
    });
}
