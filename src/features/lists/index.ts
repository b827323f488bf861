export { usePutItems } from './actions/usePutItems';
export { openList } from './actions/openList';
export { useCreateListItemSuccess } from './actions/useCreateListItemSuccess';
export { useShoppingListActions } from './actions/useShoppingListActions';
export { useShoppingListItemsActions } from './actions/useShoppingListItemsActions';
export { mapIngredientToTrackedRecipeIngredient } from './analytics/trackedIngredients';
export { mapProductToTrackedDkmProduct } from './analytics/trackedProduct';
export {
  trackConvertToPektoBasketPopupCloseEvent,
  trackConvertToPektoBasketPopupImpressionEvent,
} from './analytics/trackBasketHint';
export {
  trackClearListItemsEvent,
  trackCreateListEvent,
  trackDeleteListEvent,
  trackResetListEvent,
  trackUpdateListEvent,
} from './analytics/trackListEvents';
export { handlePopupAnalytics } from './analytics/handlePopupAnalytics';
export { trackCreateListItemEvent, type ListItemTracking } from './analytics/trackListItemEvents';
export {
  handleClearListBottomSheetTracking,
  handleDeleteSharedListBottomSheetTracking,
  handleManageListSharingBottomSheetTracking,
  handleRemoveListShareMemberTracking,
  handleShareListBottomsheetTracking,
  handleStopListSharingBottomSheetTracking,
} from './analytics/trackListPopups';
export {
  handleResponseSharedListInvitationTracking,
  handleShareSheetTracking,
} from './analytics/trackListSharing';
export { clearList, createList, deleteList, renameList, resetList } from './changes/listChanges';
export { ShoppingListPreview } from './components/ShoppingListPreview';
export {
  TRANSVERSAL_LIST_ITEM_HEIGHT,
  TransversalListItem,
  type TransversalListItemProps,
} from './components/TransversalListItem';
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
  useAllShoppingLists,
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
export { type BrandListSubType, useCountedItems } from './data/useCountedItems';
export { useCreateOrUpdateListItems } from './data/useCreateOrUpdateListItems';
export { useShoppingListQuery } from './data/useShoppingListQuery';
export { formatDKMShoppingListItem, formatRiloShoppingListItem } from './domain/brandListItem';
export { getItemSubTypes } from './domain/itemSubTypes';
export { MAX_AMOUNT_SHOPPINGLIST_ITEMS } from './domain/limits';
export type { ListableProduct } from './domain/listableProduct';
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
export { mapShoppingListItemToTransversalProduct } from './domain/transversalProduct';
export { useDKMGuard } from './guards/useDKMGuard';
export { useDKMOnboardingCarouselScreens } from './guards/useDKMOnboardingCarouselScreens';
export { useRiloGuard } from './guards/useRiloGuard';
export { useRiloOnboardingCarouselScreens } from './guards/useRiloOnboardingCarouselScreens';
export { useCreateTransversalList } from './sheets/useCreateTransversalList';
export { useShoppingListPickerBottomSheet } from './sheets/picker/useShoppingListPickerBottomSheet';
export { DKMProductButton } from './tiles/DKMProductButton';
export { DKMProductsList } from './tiles/DKMProductsList';
export { RiloProductsList } from './tiles/RiloProductsList';
export type { StoreBrandProductsListProps } from './tiles/StoreBrandProductsList';
export { DKMProductsListItem } from './tiles/DKMProductsListItem';
export { DKMProductSwapItem } from './tiles/DKMProductSwapItem';
export { DKMProductTile } from './tiles/DKMProductTile';
export { RiloProductTile } from './tiles/RiloProductTile';
export { ShoppingListScrollToActiveItemIndex } from './state/ShoppingListScrollToActiveItemIndex';
export { RiloProductsListItem } from './tiles/RiloProductsListItem';
export { useTileActivation } from './tiles/useTileActivation';
