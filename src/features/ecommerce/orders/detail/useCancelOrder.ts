/*
 * Puts a confirmation between the cancel button and the request. handleCancelOrder only opens an
 * alert, and cancelOrder runs from its destructive button alone. Showing the alert and each way of
 * answering it are reported to analytics, and isCancellingOrder lets the caller block its buttons
 * meanwhile.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { useAlert } from '@/ui/alerts/useAlert';
import { usePektoCancelOrder } from '../amend/usePektoCancelOrder';
import {
  handlePektoReservationPopupsAnalytics,
  PektoReservationPopupActions as Actions,
  PektoReservationPopupNames,
} from '../handover/context/reservationPopups';

/**
 * buttonCopy is left out where no button was pressed: when the alert appears and when it is closed
 * by its overlay.
 */
const report = (popupAction: (typeof Actions)[keyof typeof Actions], buttonCopy?: string) =>
  handlePektoReservationPopupsAnalytics({
    popupAction,
    popupName: PektoReservationPopupNames.CancelOrder,
    buttonCopy,
  });

/** Asks first. Once the order is cancelled, its screen closes. */
export function useCancelOrder({ isHomeDelivery }: { isHomeDelivery: boolean }) {
  const { t } = useTranslation();
  const showAlert = useAlert();
  // useLeaveScreen is a hook, so it is called here during render; what it returns is the callback
  // that runs after success.
  const { cancelOrder, isCancellingOrder } = usePektoCancelOrder({
    errorMessage: t('errors:Shops.Pekto.Checkout.CancelOrder.RequestFailed'),
    onSuccessCallback: useLeaveScreen(),
  });
  const handleCancelOrder = (orderId: string) => {
    // A common prefix for the four texts, so both variants need the same four endings: for home
    // delivery, the title is read from
    // 'pekto:Checkout.Confirmation.CancelOrder.HomeDelivery.AlertTitle'.
    const texts = isHomeDelivery
      ? 'pekto:Checkout.Confirmation.CancelOrder.HomeDelivery'
      : 'pekto:Checkout.Confirmation.CancelOrder';
    const confirm = t(`${texts}.PrimaryButton`);
    const keep = t(`${texts}.TertiaryButton`);
    report(Actions.ShowPopup);
    showAlert({
      icon: 'error',
      title: t(`${texts}.AlertTitle`),
      description: t(`${texts}.AlertBody`),
      buttons: [
        {
          text: confirm,
          style: 'destructive',
          onPress() {
            report(Actions.ConfirmButtonClicked, confirm);
            cancelOrder(orderId);
          },
        },
        {
          text: keep,
          style: 'cancel',
          onPress: () => report(Actions.CancelButtonClicked, keep),
        },
      ],
      onOverlayPress: () => report(Actions.OverlayClosePopup),
    });
  };
  return { handleCancelOrder, isCancellingOrder };
}
