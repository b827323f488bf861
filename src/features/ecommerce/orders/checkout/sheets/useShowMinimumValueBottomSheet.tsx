import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import {
  HomeDeliveryMinimumValueBottomSheet,
  type MinimumValue,
} from './HomeDeliveryMinimumValueBottomSheet';

export function useShowMinimumValueBottomSheet() {
  const { showBottomSheet, closeBottomSheet } = useBottomSheetActions();
  return (values: MinimumValue) =>
    showBottomSheet({
      component: (
        <HomeDeliveryMinimumValueBottomSheet {...values} closeBottomSheet={closeBottomSheet} />
      ),
      props: { withHandle: false },
    });
}
