import { useCallback } from 'react';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import type { PektoBasket } from '../../domain/basketLine';
import { PektoBasketPriceSummary } from './PektoBasketPriceSummary';

/** Gives what shows the parts of a basket's total. */
export function useShowPriceSummary() {
  const { showBottomSheet, closeBottomSheet } = useBottomSheetActions();
  return useCallback(
    (basket: PektoBasket) =>
      showBottomSheet({
        component: <PektoBasketPriceSummary {...basket} onUserAction={closeBottomSheet} />,
        props: { withHandle: false },
      }),
    [closeBottomSheet, showBottomSheet],
  );
}
