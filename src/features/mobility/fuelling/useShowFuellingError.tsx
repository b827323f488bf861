import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { type FuellingError, FuellingErrorBottomSheet } from './FuellingErrorBottomSheet';

export function useShowFuellingError() {
  const { showBottomSheet, closeBottomSheet } = useBottomSheetActions();
  return (errorType: FuellingError, pumpLabel: string) =>
    showBottomSheet({
      component: (
        <FuellingErrorBottomSheet
          errorType={errorType}
          pumpLabel={pumpLabel}
          onClose={closeBottomSheet}
        />
      ),
    });
}
