/*
 * Gives actions on a whole list hooks that return a function to open a question; the action itself
 * is handed to the alert as onPress. Handlers, sharing and ownership are read during render, so
 * the returned function decides with the values of the render it came from. Clearing and deleting
 * choose between a plain question with a tracking topic and a shared one with its own tracking
 * function.
 */
import { useNavigation } from '@react-navigation/native';
import { useShoppingListActions } from '../actions/useShoppingListActions';
import { useRemoveListShare } from '../actions/useRemoveListShare';
import {
  handleClearListBottomSheetTracking,
  handleDeleteSharedListBottomSheetTracking,
  handleStopListSharingBottomSheetTracking,
} from '../analytics/trackListPopups';
import {
  useIsShoppingListOwner,
  useIsShoppingListShared,
  useShoppingListSubType,
} from '../data/shoppingList';
import { useEditListNameBottomSheet } from './useEditListNameBottomSheet';
import { useSharedShoppingListAlert } from './useSharedShoppingListAlert';
import { useShoppingListAlert } from './useShoppingListAlert';

type List = { listId: string };

/** What can be done to a whole list, each behind its question. */
export const useShoppingListBottomSheets = (list: List) => ({
  showClearCheckedItemsBottomSheet: useClearCheckedItemsBottomSheet(list),
  showClearListBottomSheet: useClearListBottomSheet(list),
  showDeleteListBottomSheet: useDeleteListBottomSheet(list),
  showEditListNameBottomSheet: useEditListNameBottomSheet(list),
  showResetListBottomSheet: useResetListBottomSheet(list),
});

export function useResetListBottomSheet(list: List) {
  const showAlert = useShoppingListAlert();
  const { handleResetList } = useShoppingListActions(list);
  return () =>
    showAlert({
      type: 'Reset',
      trackingTopic: 'reset list',
      onPress: () => handleResetList({ completedOnly: true }),
    });
}

export function useClearCheckedItemsBottomSheet(list: List) {
  const showAlert = useShoppingListAlert();
  const { handleClearList } = useShoppingListActions(list);
  return () =>
    showAlert({
      type: 'ClearChecked',
      trackingTopic: 'list clear checked items',
      // The flag is what separates this from clearing the whole list, which passes false to the
      // same handler.
      onPress: () => handleClearList({ completedOnly: true }),
    });
}

export function useClearListBottomSheet(list: List) {
  const showAlert = useShoppingListAlert();
  const showSharedAlert = useSharedShoppingListAlert();
  const { handleClearList } = useShoppingListActions(list);
  const { isShared } = useIsShoppingListShared(list);
  const { listSubType } = useShoppingListSubType(list);
  // Both questions below get this one function, so the answer does the same whether or not the
  // list is shared.
  const onPress = () => handleClearList({ completedOnly: false });
  return () => {
    if (!isShared) showAlert({ type: 'Clear', trackingTopic: 'list clear', onPress });
    else
      showSharedAlert({
        type: 'ClearSharedList',
        // The event comes from the alert and the sub type from this render, so the tracker needs a
        // wrapper to get both.
        trackingMethod: (event) => handleClearListBottomSheetTracking(event, listSubType),
        onPress,
      });
  };
}

/** A member can't delete a list, only leave it. */
export function useDeleteListBottomSheet(list: List) {
  const navigation = useNavigation();
  const showAlert = useShoppingListAlert();
  const showSharedAlert = useSharedShoppingListAlert();
  const { handleDeleteList } = useShoppingListActions(list);
  const { handleRemoveListShare } = useRemoveListShare(list);
  const { isShared } = useIsShoppingListShared(list);
  const { isOwner } = useIsShoppingListOwner(list);
  const { listSubType } = useShoppingListSubType(list);

  // It is gone from the overview at once, and offline the server may not hear of it for hours.
  const deleteAndLeave = () => {
    // Not awaited: goBack follows in the same press, without waiting for the deletion to come
    // through.
    handleDeleteList();
    navigation.goBack();
  };
  return () => {
    // Ownership counts only once a list is shared. An unshared list is deleted whatever isOwner
    // says, a shared one is deleted for its owner, and a falsy isOwner leads to leaving instead.
    if (!isShared)
      showAlert({ type: 'Delete', trackingTopic: 'list removal', onPress: deleteAndLeave });
    else if (isOwner)
      showSharedAlert({
        type: 'DeleteSharedList',
        trackingMethod: handleDeleteSharedListBottomSheetTracking,
        onPress: deleteAndLeave,
      });
    else
      showSharedAlert({
        type: 'LeaveSharedList',
        trackingMethod: (event) =>
          handleStopListSharingBottomSheetTracking(event, false, listSubType),
        // Void drops the result of the call. Unlike the two deletions, this branch doesn't go back
        // by itself.
        onPress: () => void handleRemoveListShare(),
      });
  };
}
