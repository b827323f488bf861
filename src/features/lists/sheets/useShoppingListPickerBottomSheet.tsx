import type { YeltoBasicProduct } from '@/features/products';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import type { ListItemTracking } from '../analytics/trackListItemEvents';
import { ShoppingListPickerBottomSheet } from './ShoppingListPickerBottomSheet';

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
  return {
    showShoppingListPickerBottomSheet() {
      showBottomSheet({
        component: <ShoppingListPickerBottomSheet {...options} onClose={closeBottomSheet} />,
      });
    },
  };
}
