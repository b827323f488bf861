/*
 * Puts a check of the allowed number of lists in front of the sheet that asks for a name. The
 * guard either invites the customer to get an account or runs the given function, and the creating
 * hook uses it to open the sheet.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { useUnauthorizedBottomSheetGuard } from '@/identity/guards/useUnauthorizedBottomSheetGuard';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { useHasReachedMaxUnregisteredLists } from '../data/shoppingLists';
import { CreateOrEditTransversalListBottomSheet } from './CreateOrEditTransversalListBottomSheet';
import { useNameSheet } from '@/ui/sheets/useNameSheet';

/** Without an account a customer has room for a few lists only. */
export function useListLimitGuard() {
  const { t } = useTranslation();
  const isRegistered = useIsUserRegistered();
  const { data: hasReachedMax } = useHasReachedMaxUnregisteredLists();
  const invite = useUnauthorizedBottomSheetGuard<void, void>({
    title: t('ShoppingLists.Overview.UnauthorizedState.Unregistered.HeroMessage'),
    description: t('ShoppingLists.Overview.UnauthorizedState.Unregistered.BodyCopy'),
  });
  // Registered customers always pass. While hasReachedMax is still undefined, others pass as well.
  return (create: () => void) => (!isRegistered && hasReachedMax ? invite() : create());
}

/** Asks for the name of a new list, and hands over the list's id. */
export function useCreateTransversalList() {
  const ensureRoom = useListLimitGuard();
  const showNameSheet = useNameSheet();
  // A given onClose takes the place of the sheet's own close, which is then not called from here.
  return (onCreated: (listId: string) => void, onClose?: () => void) =>
    ensureRoom(() =>
      showNameSheet((close) => (
        <CreateOrEditTransversalListBottomSheet
          onClose={onClose ?? close}
          onCreateSuccessHandler={onCreated}
        />
      )),
    );
}
