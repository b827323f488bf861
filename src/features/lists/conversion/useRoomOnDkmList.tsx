import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { useDkmListTotalItems } from '../data/shoppingLists';
import { MAX_AMOUNT_SHOPPINGLIST_ITEMS } from '../domain/limits';
import {
  trackConversionMaxItemsReachedPopupCancelEvent,
  trackConversionMaxItemsReachedPopupContinueEvent,
  trackConversionMaxItemsReachedPopupImpressionEvent,
} from './conversionEvents';
import { ShoppingListDkmConversionBottomSheet } from './ShoppingListDkmConversionBottomSheet';

/** Whether the brand's list can take so many more items, and the question to ask when it can't. */
export function useRoomOnDkmList({ itemsAmount }: { itemsAmount: number }) {
  const { data: totalItems, isLoading } = useDkmListTotalItems();
  const { showBottomSheet, closeBottomSheet } = useBottomSheetActions();

  const askToEmptyList = (onConfirm: () => void) => {
    trackConversionMaxItemsReachedPopupImpressionEvent();
    showBottomSheet({
      component: (
        <ShoppingListDkmConversionBottomSheet
          onClose={closeBottomSheet}
          onConfirmButtonPress={() => {
            trackConversionMaxItemsReachedPopupContinueEvent();
            closeBottomSheet();
            onConfirm();
          }}
        />
      ),
      props: {
        draggable: false,
        closeOnOverlayTap: false,
        onBackButtonPress() {
          trackConversionMaxItemsReachedPopupCancelEvent();
          closeBottomSheet();
          return true;
        },
      },
    });
  };
  return {
    hasRoom: (totalItems ?? 0) + itemsAmount <= MAX_AMOUNT_SHOPPINGLIST_ITEMS,
    isLoading,
    askToEmptyList,
  };
}
