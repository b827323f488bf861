/*
 * Chooses the alert by the customer's role and runs the same removal of the share for owner and
 * member alike. The role is read at render and also decides the tracking and whether the screen is
 * left afterwards.
 */
import { useNavigation } from '@react-navigation/native';
import type { ListSubTypeV2 } from '@/api/schema';
import { useOfflineToast } from '@/app/internet/useOfflineToast';
import { useRemoveListShare } from '../actions/useRemoveListShare';
import { handleStopListSharingBottomSheetTracking } from '../analytics/trackListPopups';
import { useIsShoppingListOwner } from '../data/shoppingList';
import { useSharedShoppingListAlert } from '../sheets/useSharedShoppingListAlert';

type List = { listId: string; listSubType?: ListSubTypeV2 | null };

/** Asks before the owner ends the sharing, or a member leaves. A member has no business on the list's screen then. */
export function useStopListSharingBottomSheet({ listId, listSubType }: List) {
  const navigation = useNavigation();
  const showAlert = useSharedShoppingListAlert();
  const { performOnline } = useOfflineToast();
  const { isOwner } = useIsShoppingListOwner({ listId });
  const { handleRemoveListShare } = useRemoveListShare({ listId });
  // For an owner the alert is StopSharing and the screen stays; for anybody else it is
  // LeaveSharedList, followed by a step back.
  return () =>
    showAlert({
      type: isOwner ? 'StopSharing' : 'LeaveSharedList',
      trackingMethod: (event) =>
        handleStopListSharingBottomSheetTracking(event, isOwner, listSubType),
      onPress: () =>
        performOnline({
          onSuccess() {
            // The way back does not wait for the removal to finish, as its promise is dropped.
            void handleRemoveListShare();
            if (!isOwner) navigation.goBack();
          },
        }),
    });
}
