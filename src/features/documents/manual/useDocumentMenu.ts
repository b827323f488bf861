/*
 * Sets the header title and an options button for a receipt or a warranty, and opens a bottom
 * sheet from that button. Editing passes through performOnline first; removing asks in an alert,
 * then calls onRemove and leaves the screen without waiting for an outcome.
 */
import { useMemo } from 'react';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { useOfflineToast } from '@/app/internet/useOfflineToast';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavButtons, useNavTitle } from '@/navigation/header/useNavHeader';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { useAlert } from '@/ui/alerts/useAlert';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';

/**
 * The keys double as parts of the translation keys, as in Profile.Receipts.Detail.AlertTitle, so
 * they can't be renamed on their own. The name goes into test ids only.
 */
const KINDS = {
  Receipts: { name: 'Receipt', topic: 'something went wrong when editing your receipt' },
  Warranties: { name: 'Warranty', topic: 'something went wrong when editing your warranty' },
} as const;

type DocumentMenuOptions = {
  kind: keyof typeof KINDS;
  title: string;
  /** Absent as long as nobody knows what there is to change. */
  onEdit?: () => void;
  onRemove: () => void;
};

/** The title of a receipt or a warranty, and what can be done with it. */
export function useDocumentMenu({ kind, title, onEdit, onRemove }: DocumentMenuOptions) {
  const { t } = useTranslation();
  const { showBottomSheet, closeBottomSheet } = useBottomSheetActions();
  const showAlert = useAlert();
  const { performOnline } = useOfflineToast();
  const leaveScreen = useLeaveScreen();
  const { name, topic } = KINDS[kind];

  // What there is to change may come while the menu is open.
  const edit = useLatestCallback(() =>
    performOnline({
      onSuccess() {
        // The edit row is there even without onEdit. A press then does nothing and leaves the
        // sheet open, so that a later press works once the document has arrived.
        if (!onEdit) return;
        closeBottomSheet();
        onEdit();
      },
      onCancel: closeBottomSheet,
      toastInfo: {
        message: t(`errors:Profile.${kind}.ToastErrorMessage.Edit`),
        tracking: { topic },
      },
    }),
  );

  // Without a connection too: it waits until there is one.
  const askToRemove = () =>
    showAlert({
      title: t(`Profile.${kind}.Detail.AlertTitle`),
      description: t(`Profile.${kind}.Detail.AlertBodyCopy`),
      buttons: [
        {
          text: t(`Profile.${kind}.Detail.AlertPrimaryButton`),
          style: 'destructive',
          onPress() {
            // The removal is started before the screen is left, and nothing here waits for it, so
            // a refusal comes when the customer may be on another screen.
            onRemove();
            leaveScreen();
          },
        },
        { text: t(`Profile.${kind}.Detail.AlertSecondaryButton`), style: 'cancel' },
      ],
      tracking: { topic: 'list removal' },
    });

  // The sheet gets askToRemove as it was when the menu opened, whereas edit goes through
  // useLatestCallback and so finds an onEdit that came later. The memo below depends on showMenu,
  // so a new function on each render would set the header button again each time.
  const showMenu = useLatestCallback(() =>
    showBottomSheet({
      menuItems: [
        {
          title: t(`Profile.${kind}.Detail.BottomsheetTitle.Edit`),
          icon: 'FunctionalEdit',
          testID: makeTestID(`bottomSheetMenuEdit${name}Name`),
          onPress: edit,
        },
        {
          title: t(`Profile.${kind}.Detail.BottomsheetTitle.Delete`),
          icon: 'FunctionalTrash',
          destructive: true,
          testID: makeTestID(`bottomSheetMenuDelete${name}`),
          onPress: askToRemove,
        },
      ],
      props: { draggable: false },
    }),
  );

  useNavTitle(title);
  useNavButtons(
    useMemo(
      () => [
        {
          icon: 'FunctionalOtherMenu',
          accessibilityLabel: t('accessibility:navButtons.options'),
          testID: makeTestID('optionsNavButton'),
          action: showMenu,
        },
      ],
      [showMenu, t],
    ),
  );
}
