/*
 * Opens the sheet about an unsupported delivery method when the basket needs it. The conditions
 * are gathered into one flag, and useFrontEffect shows the sheet on the strength of it.
 */
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useIsSelectingHandoverPoint } from '@/features/ecommerce/orders';
import { useFrontEffect } from '@/navigation/focus/useScreenEvents';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { useBottomSheetState } from '@/ui/sheets/useBottomSheetState';
import { usePektoBasketContextHandoverPoint } from '../../data/basketContextSelectors';
import { isHomeDeliveryService } from '../../domain/isHomeDeliveryService';
import { UnsupportedDeliveryMethod } from './UnsupportedDeliveryMethod';

/** A basket from the website can be one for home delivery, while the app doesn't offer that. */
export function useUnsupportedDeliveryMethodBottomSheet(): void {
  const { showBottomSheet, closeBottomSheet } = useBottomSheetActions();
  const { isOpen } = useBottomSheetState();
  const isSelecting = useIsSelectingHandoverPoint();
  const hasHomeDelivery = useFeatureFlag('pektoHomeDelivery');
  const isHomeDelivery = isHomeDeliveryService(usePektoBasketContextHandoverPoint()?.serviceType);
  // Home delivery with the feature flag off makes it due; with the flag on it never is. An open
  // sheet or a selection in progress holds it back, so it neither stacks on another sheet nor
  // interrupts the choice that can resolve it.
  const isDue = isHomeDelivery && !hasHomeDelivery && !isOpen && !isSelecting;
  useFrontEffect(isDue, () => {
    showBottomSheet({
      component: <UnsupportedDeliveryMethod closeBottomSheet={closeBottomSheet} />,
    });
  });
}
