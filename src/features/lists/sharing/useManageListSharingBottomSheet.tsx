/*
 * Puts together the sheet for managing a shared list and returns the function that opens it. The
 * participants are its content and the buttons its footer; their presses go to the hooks for
 * sharing, removing a member and ending the sharing, which all work on the same list. Opening the
 * sheet fills `closeThisSheet`, through which a failed attempt to share closes it later.
 */
import { useRef } from 'react';
import { ListSubTypeV2 } from '@/api/schema/enums';
import { MODAL_HEIGHT } from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import { makeTestID } from '@/app/testing/testId';
import { useThemedStyles } from '@/theme/themedStyles';
import { BottomSheetHeader } from '@/ui/sheets/BottomSheetHeader';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { handleManageListSharingBottomSheetTracking } from '../analytics/trackListPopups';
import { useShoppingListSubType } from '../data/shoppingList';
import { ManageSharedListBottomSheet } from './ManageSharedListBottomSheet';
import { ManageSharedListButtons } from './ManageSharedListButtons';
import { useListSharingSheet } from './useListSharingSheet';
import { useRemoveListMemberBottomSheet } from './useRemoveListMemberBottomSheet';
import { useStopListSharingBottomSheet } from './useStopListSharingBottomSheet';

/** Who shares the list, with everything that can be done about it. */
export function useManageListSharingBottomSheet({ listId }: { listId: string }) {
  const { t } = useTranslation();
  const { spacing } = useThemedStyles().theme;
  const { showBottomSheet, closeBottomSheet } = useBottomSheetActions();
  const { listSubType } = useShoppingListSubType({ listId });
  const list = { listId, listSubType };
  // By the time of an answer another sheet may be open.
  const closeThisSheet = useRef<() => void>(undefined);
  const shareList = useListSharingSheet({
    ...list,
    // The ref is read when the failure happens, not now, when it may still be empty. If no sheet
    // has been opened yet, nothing is called.
    onFailure: () => closeThisSheet.current?.(),
  });
  const askToRemoveMember = useRemoveListMemberBottomSheet(list);
  const askToStopSharing = useStopListSharingBottomSheet(list);

  function showManageListSharingBottomSheet() {
    // Adds the list's sub type to every event. The event's type is taken from the tracking
    // function, so the compiler refuses one that it doesn't know.
    const track = (event: Parameters<typeof handleManageListSharingBottomSheetTracking>[0]) =>
      handleManageListSharingBottomSheetTracking(event, listSubType);
    track('popup impression');
    // Each opening replaces the function kept from the one before. The press on share hands over
    // its tracking as `onStart`, which `shareList` runs when it really starts; a retry after a
    // failed invitation starts without it and so isn't tracked a second time.
    closeThisSheet.current = showBottomSheet(
      {
        component: (
          <ManageSharedListBottomSheet
            listId={listId}
            onRemoveListMemberPressed={askToRemoveMember}
          />
        ),
        props: {
          adjustToContentHeight: false,
          modalHeight: MODAL_HEIGHT,
          withHandle: false,
          HeaderComponent: (
            <BottomSheetHeader
              title={t('ShoppingList.Shared.Transversal.Title')}
              subtitle={t('ShoppingList.Shared.Transversal.Subtitle')}
              containerStyle={{ padding: spacing.m }}
              closeButtonTestID={makeTestID('sharedListBottomSheetCloseButton')}
              onClose={() => {
                track('popup close');
                closeBottomSheet();
              }}
            />
          ),
          FooterComponent: (
            <ManageSharedListButtons
              listId={listId}
              onShareListPressed={() => void shareList(() => track('popup action'))}
              onStopListSharingPressed={askToStopSharing}
            />
          ),
        },
      },
      { themeName: listSubType === ListSubTypeV2.Dkm ? 'dkm' : undefined },
    );
  }
  return { showManageListSharingBottomSheet };
}
