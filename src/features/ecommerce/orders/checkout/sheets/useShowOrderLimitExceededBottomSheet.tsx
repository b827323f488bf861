import { useCallback } from 'react';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import {
  handlePektoReservationPopupsAnalytics,
  PektoReservationPopupActions,
  PektoReservationPopupNames,
} from '../../handover/context/reservationPopups';
import { OrderLimitExceededBottomSheet } from './OrderLimitExceededBottomSheet';

const popupName = PektoReservationPopupNames.OrderLimitExceeded;

/** The basket is too heavy or too large for what was chosen. */
export function useShowOrderLimitExceededBottomSheet() {
  const { showBottomSheet, closeBottomSheet } = useBottomSheetActions();
  const showOrderLimitExceededBottomSheet = useCallback(
    (message: string) => {
      handlePektoReservationPopupsAnalytics({
        popupAction: PektoReservationPopupActions.ShowPopup,
        popupName,
      });
      showBottomSheet({
        component: (
          <OrderLimitExceededBottomSheet
            orderLimitExceededMessage={message}
            closeBottomSheet={closeBottomSheet}
          />
        ),
        props: {
          withHandle: false,
          draggable: false,
          onBackButtonPress: () => true,
          onOverlayPress: () =>
            handlePektoReservationPopupsAnalytics({
              popupAction: PektoReservationPopupActions.OverlayClosePopup,
              popupName,
            }),
        },
      });
    },
    [closeBottomSheet, showBottomSheet],
  );
  return { showOrderLimitExceededBottomSheet };
}
