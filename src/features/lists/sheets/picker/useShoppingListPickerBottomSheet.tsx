import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';
import { MODAL_HEIGHT, type YeltoBasicProduct } from '@/features/products';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import type { ListItemTracking } from '../../analytics/trackListItemEvents';
import { ShoppingListPickerBottomSheet } from './ShoppingListPickerBottomSheet';
import { ShoppingListPickerFooter } from './ShoppingListPickerFooter';
import { ShoppingListPickerHeader } from './ShoppingListPickerHeader';

type Picked = { listId?: string };

export type ShoppingListPickerOptions = {
  /** A product, or the customer's own words. */
  item: YeltoBasicProduct | string;
  tracking?: ListItemTracking;
  /** The basket is offered only to callers who can say what is being added. */
  addToPektoBasketTracking?: Record<string, unknown>;
  showPektoBasket?: boolean;
  onAddToTransversalList?: (picked: Picked) => void;
  onAddToDkmList?: (picked: Picked) => void;
};

/** Asks on which list something shall go. */
export function useShoppingListPickerBottomSheet(options: ShoppingListPickerOptions) {
  const { showBottomSheet, closeBottomSheet } = useBottomSheetActions();
  // What is picked opens beside the screen that has asked, not wherever the sheet is drawn.
  const navigation = use(NavigationContext);

  function showShoppingListPickerBottomSheet() {
    showBottomSheet({
      component: (
        <NavigationContext value={navigation}>
          <ShoppingListPickerBottomSheet {...options} />
        </NavigationContext>
      ),
      props: {
        HeaderComponent: <ShoppingListPickerHeader onClose={closeBottomSheet} />,
        // A new list is there to be picked.
        FooterComponent: (
          <ShoppingListPickerFooter onListCreated={showShoppingListPickerBottomSheet} />
        ),
        adjustToContentHeight: false,
        modalHeight: MODAL_HEIGHT,
        fillsWidth: false,
        withHandle: false,
        avoidKeyboardLikeIOS: false,
      },
    });
  }
  return { showShoppingListPickerBottomSheet };
}
