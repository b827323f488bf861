/*
 * Decides from a list's brand, sharing and items which entries its menu has, in a fixed order.
 * Brand and sharing decide whether an entry is there at all, the items only whether it is
 * disabled. The result holds ids and text keys; useShoppingListHeaderBottomSheet adds the words
 * and the handlers.
 */
import { ListSubTypeV2 } from '@/api/schema/enums';
import type { TextKey } from '@/i18n/textKey';
import type { IconSource } from '@/theme/icons/iconSource';

export type ListMenuAction = 'edit' | 'reset' | 'export' | 'clearChecked' | 'clear' | 'delete';

type List = {
  subType?: ListSubTypeV2 | null;
  isShared?: boolean | null;
  isOwner?: boolean | null;
  hasItems: boolean;
  hasCheckedItems: boolean;
  hasUncheckedItems: boolean;
};

type ListMenuEntry = {
  id: ListMenuAction;
  title: TextKey;
  icon: IconSource;
  testID: string;
  disabled?: boolean;
  destructive?: boolean;
};

/** What the menu of a list offers. The list of a brand keeps its name, and stays as long as the customer has a store. */
export function getListMenu(list: List): ListMenuEntry[] {
  // A list without isShared counts as the customer's own, whatever isOwner says. A shared one
  // without isOwner counts as somebody else's.
  const isMember = Boolean(list.isShared) && !list.isOwner;
  // Asks what the list is not, so a missing sub type gives the full menu of a customer's own list.
  const isTransversal = list.subType !== ListSubTypeV2.Dkm && list.subType !== ListSubTypeV2.Rilo;
  // A member can leave a Rilo list but its owner can't delete it, and a Dkm list has no such entry
  // for either.
  const canGo = isTransversal || (list.subType === ListSubTypeV2.Rilo && isMember);
  const entries: (ListMenuEntry | false)[] = [
    isTransversal && {
      id: 'edit',
      title: 'ShoppingLists.AddList.BottomsheetTitle.EditName',
      icon: 'FunctionalEdit',
      testID: 'bottomSheetMenuEditListName',
    },
    {
      id: 'reset',
      title: 'ShoppingLists.AddList.BottomsheetTitle.Reset',
      icon: 'FunctionalReset',
      testID: 'bottomSheetMenuResetList',
      disabled: !list.hasCheckedItems,
    },
    {
      id: 'export',
      title: 'ShoppingLists.AddList.BottomsheetTitle.Export.List',
      icon: 'FunctionalExport',
      testID: 'bottomSheetMenuExportList',
      disabled: !list.hasUncheckedItems,
    },
    {
      id: 'clearChecked',
      title: 'ShoppingLists.AddList.BottomsheetTitle.ClearChecked',
      icon: 'FunctionalTrash',
      testID: 'bottomSheetMenuClearCheckedItems',
      disabled: !list.hasCheckedItems,
    },
    {
      id: 'clear',
      title: 'ShoppingLists.AddList.BottomsheetTitle.Clear',
      icon: 'FunctionalTrash',
      testID: 'bottomSheetMenuClearList',
      disabled: !list.hasItems,
    },
    canGo && {
      id: 'delete',
      title: isMember
        ? 'ShoppingLists.Shared.BottomsheetTitle.Leave'
        : 'ShoppingLists.AddList.BottomsheetTitle.Delete',
      icon: isMember ? 'FunctionalExit' : 'FunctionalBlock',
      testID: 'bottomSheetMenuDeleteList',
      destructive: true,
    },
  ];
  // Entries that don't apply are false up to here, which keeps the order readable in one array.
  return entries.filter((entry) => entry !== false);
}
