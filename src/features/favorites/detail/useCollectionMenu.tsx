/*
 * Puts an options button in the header of a collection's screen and opens a sheet from it to
 * rename, empty or delete the collection. The header's content is memoised and calls the menu
 * through a ref, so the button stays the same while the menu behind it follows the latest render.
 * Renaming opens a second sheet, whose result goes to the caller through onRename.
 */
import { useLayoutEffect, useMemo, useRef } from 'react';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavHeader } from '@/navigation/header/useNavHeader';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { useNameSheet } from '@/ui/sheets/useNameSheet';
import { CreateFavoritesCollectionBottomSheet } from '../collections/CreateFavoritesCollectionBottomSheet';
import { useCollectionQuestions } from '../collections/useCollectionQuestions';

type Options = {
  /** All favourites together have no menu. */
  collectionId?: string;
  collectionName?: string;
  onRename: (newName: string) => void;
};

/** What can be done to a collection, in the header of its screen. */
export function useCollectionMenu({ collectionId, collectionName, onRename }: Options) {
  const { t } = useTranslation();
  const { showBottomSheet } = useBottomSheetActions();
  const showNameSheet = useNameSheet();
  const { handleClearFavoritesCollection, handleDeleteFavoritesCollection } =
    useCollectionQuestions();

  function showMenu() {
    // Without an ID there is no button either; the check also narrows the type to a string for the
    // callbacks below.
    if (!collectionId) return;
    showBottomSheet({
      menuItems: [
        {
          title: t('Profile.Favorites.BottomsheetTitle.EditName'),
          icon: 'FunctionalEdit',
          testID: makeTestID('bottomSheetFavoriteMenuEditListName'),
          // The form gets the name as it was when the menu was opened. The sheet passes in its own
          // close function, used both for giving up and after a successful rename.
          onPress: () =>
            showNameSheet((close) => (
              <CreateFavoritesCollectionBottomSheet
                collectionId={collectionId}
                collectionName={collectionName}
                onClose={close}
                onSuccessRenameCollection={(newName) => {
                  onRename(newName);
                  close();
                }}
              />
            )),
        },
        {
          title: t('Profile.Favorites.BottomsheetTitle.Empty'),
          icon: 'FunctionalTrash',
          testID: makeTestID('bottomSheetMenuEmptyCollectionFavorites'),
          onPress: () => handleClearFavoritesCollection(collectionId),
        },
        {
          title: t('Profile.Favorites.BottomsheetTitle.Delete'),
          icon: 'FunctionalTrash',
          destructive: true,
          testID: makeTestID('bottomSheetMenuDeleteFavorites'),
          onPress: () => handleDeleteFavoritesCollection(collectionId),
        },
      ],
      props: { draggable: false },
    });
  }
  // The menu changes at each drawing; the header needn't be drawn again for that.
  const latestMenu = useRef(showMenu);
  // Runs after each commit, before anyone can press. Writing the ref here and not while rendering
  // keeps out the menu of a render that React throws away.
  useLayoutEffect(() => {
    latestMenu.current = showMenu;
  });
  useNavHeader(
    useMemo(
      () => ({
        navButtons: collectionId
          ? [
              {
                icon: 'FunctionalOtherMenu' as const,
                accessibilityLabel: t('accessibility:navButtons.options'),
                testID: makeTestID('optionsNavButton'),
                // Reads the ref at the press. Passing latestMenu.current itself would freeze the
                // first menu: after a rename from 'Party' to 'Picnic' the form would still offer
                // 'Party'.
                action: () => latestMenu.current(),
              },
            ]
          : undefined,
      }),
      [collectionId, t],
    ),
  );
}
