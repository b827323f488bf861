/*
 * Hands back a function of a member's id that opens the confirming alert, with the list's sub type
 * passed along for tracking. A confirmed press goes through performOnline, whose success callback
 * removes the member.
 */
import type { ListSubTypeV2 } from '@/api/schema';
import { useOfflineToast } from '@/app/internet/useOfflineToast';
import { handleRemoveListShareMemberTracking } from '../analytics/trackListPopups';
import { useSharedShoppingListAlert } from '../sheets/useSharedShoppingListAlert';
import { useRemoveListMember } from './useRemoveListMember';

type List = { listId: string; listSubType?: ListSubTypeV2 | null };

/** Asks before somebody loses the list. */
export function useRemoveListMemberBottomSheet({ listId, listSubType }: List) {
  const showAlert = useSharedShoppingListAlert();
  const { performOnline } = useOfflineToast();
  const { handleRemoveListMember } = useRemoveListMember();
  return (memberId: string) =>
    showAlert({
      type: 'RemoveMember',
      trackingMethod: (event) => handleRemoveListShareMemberTracking(event, listSubType),
      // The removal is not awaited: void drops its promise, so nothing here depends on when it
      // ends.
      onPress: () =>
        performOnline({ onSuccess: () => void handleRemoveListMember({ listId, memberId }) }),
    });
}
