/*
 * Returns a function that opens a bottom sheet with the price summary of the basket passed to it.
 */
import { useCallback } from 'react';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { PektoBasketPriceSummary } from '../../components/prices/PektoBasketPriceSummary';
import type { PektoBasket } from '../../domain/basketLine';

/** Gives what shows the parts of a basket's total. */
export function useShowPriceSummary() {
  const { showBottomSheet, closeBottomSheet } = useBottomSheetActions();
  // The basket is an argument and not a dependency, so the function stays the same when the basket
  // changes. The sheet gets the amounts as they were at the press and doesn't follow later
  // changes.
  return useCallback(
    (basket: PektoBasket) =>
      showBottomSheet({
        component: (
          <PektoBasketPriceSummary
            totalPriceWithoutDiscounts={basket.totalPriceWithoutDiscounts}
            totalDiscount={basket.totalDiscount}
            serviceCost={basket.serviceCost}
            serviceCostDiscount={basket.serviceCostDiscount}
            deliveryCost={basket.deliveryCost}
            deliveryCostDiscount={basket.deliveryCostDiscount}
            totalPrice={basket.totalPrice}
            promotionCode={basket.promotionCode}
            onUserAction={closeBottomSheet}
          />
        ),
        props: { withHandle: false },
      }),
    [closeBottomSheet, showBottomSheet],
  );
}
