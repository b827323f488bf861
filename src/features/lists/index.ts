export { useShoppingListItemsActions } from './actions/useShoppingListItemsActions';
export { SHOPPINGLISTS_KEYS } from './data/queryKeys';
export {
  useIsShoppingListOwner,
  useIsShoppingListShared,
  useShoppingList,
  useShoppingListItem,
  useShoppingListItems,
  useShoppingListName,
  useShoppingListSubType,
  useShoppingListTextItem,
  useShoppingListWithoutItems,
} from './data/shoppingList';
export {
  useDkmList,
  useDkmListId,
  useDkmListTotalItems,
  useHasReachedMaxUnregisteredLists,
  useRiloList,
  useRiloListId,
  useRiloListTotalItems,
  useShoppingLists,
  useShoppingListsState,
} from './data/shoppingLists';
export { useShoppingListItemsPersistedMutations } from './data/useShoppingListItemsPersistedMutations';
export { useShoppingListPersistedMutations } from './data/useShoppingListPersistedMutations';
export { useShoppingListQuery } from './data/useShoppingListQuery';
export type { ListableProduct } from './domain/listableProduct';
export { MAX_AMOUNT_SHOPPINGLIST_ITEMS } from './domain/limits';
export {
  areAllItemsCheckedOff,
  containsFruitOrVegetablesProducts,
  getItemData,
  getListItem,
  getUncheckedItems,
  isListItem,
} from './domain/listItems';
export { selectShoppingList } from './domain/listSelectors';
export type {
  ShoppingList,
  ShoppingListItem,
  ShoppingListItemProduct,
  ShoppingListSummary,
} from './domain/listTypes';
export { useDKMGuard } from './guards/useDKMGuard';
export { useRiloGuard } from './guards/useRiloGuard';
export { useShoppingListPickerBottomSheet } from './sheets/useShoppingListPickerBottomSheet';
