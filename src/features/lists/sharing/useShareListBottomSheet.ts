/*
 * Picks between two sheets by whether the list is already shared, and puts the account guard in
 * front of both. Both sheet hooks run on each render, as hooks must, and the guard gets just one
 * of them as its callback.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { useUnauthorizedBottomSheetGuard } from '@/identity/guards/useUnauthorizedBottomSheetGuard';
import { useIsShoppingListShared } from '../data/shoppingList';
import { useManageListSharingBottomSheet } from './useManageListSharingBottomSheet';
import { useStartListSharingBottomSheet } from './useStartListSharingBottomSheet';

/** Leads to those who share the list, or to the first invitation. For customers with an account. */
export function useShareListBottomSheet({ listId }: { listId: string }) {
  const { t } = useTranslation();
  const { isShared } = useIsShoppingListShared({ listId });
  const startSharing = useStartListSharingBottomSheet({ listId });
  const { showManageListSharingBottomSheet } = useManageListSharingBottomSheet({ listId });
  // The choice is made at render: once isShared turns true, the next render hands the guard the
  // managing sheet instead of the first invitation.
  return useUnauthorizedBottomSheetGuard<void, void>({
    title: t('ShoppingLists.ShareList.UnauthorizedState.Title'),
    description: t('ShoppingLists.ShareList.UnauthorizedState.Body'),
    callback: isShared ? showManageListSharingBottomSheet : startSharing,
  });
}
