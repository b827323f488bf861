/*
 * Joins the entries of getListMenu to what they do and shows them in a bottom sheet. The menu is
 * made at the moment of opening, from the list of the latest render, so its disabled entries fit
 * the items of that render.
 */
import type { SortOption } from '@/api/schema/enums';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { useShoppingListWithoutItems } from '../data/shoppingList';
import { useShoppingListBottomSheets } from '../sheets/useShoppingListBottomSheets';
import { getListMenu, type ListMenuAction } from './listMenu';
import { useExportShoppingList } from './useExportShoppingList';

type List = { listId: string; sortOption?: SortOption };

/** All that can be done to a list as a whole. */
export function useShoppingListHeaderBottomSheet({ listId, sortOption }: List) {
  const { t } = useTranslation();
  const { showBottomSheet, closeBottomSheet } = useBottomSheetActions();
  const { shoppingList } = useShoppingListWithoutItems({ listId });
  const exportList = useExportShoppingList({ listId, sortOption });
  const sheets = useShoppingListBottomSheets({ listId });
  // The Record type demands a handler for each ListMenuAction, so a new entry without one doesn't
  // compile.
  const actions: Record<ListMenuAction, () => void> = {
    edit: sheets.showEditListNameBottomSheet,
    reset: sheets.showResetListBottomSheet,
    // Closes the menu before the export starts, as the share sheet isn't one of the app's own
    // bottom sheets.
    export() {
      closeBottomSheet();
      exportList();
    },
    clearChecked: sheets.showClearCheckedItemsBottomSheet,
    clear: sheets.showClearListBottomSheet,
    delete: sheets.showDeleteListBottomSheet,
  };

  function showListMenuBottomSheet() {
    // Without the list its brand and items are unknown, so a press before it has loaded does
    // nothing.
    if (!shoppingList) return;
    showBottomSheet({
      menuItems: getListMenu(shoppingList).map(({ id, title, testID, ...entry }) => ({
        ...entry,
        title: t(title),
        testID: makeTestID(testID),
        onPress: actions[id],
      })),
      props: { draggable: false },
    });
  }
  return { showListMenuBottomSheet };
}
