import { useCallback } from 'react';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { useTranslation } from '@/i18n/useTranslation';
import { useAlert } from '@/ui/alerts/useAlert';
import { usePektoCancelOrderWithToast } from './usePektoCancelOrderWithToast';

type CancelQuestion = {
  /** The order stays. */
  onClose?: () => void;
  isHomeDeliverySelected?: boolean;
};

/** An order without products is no order: whoever takes out the last one is asked whether to cancel it. */
export function useShowCancelOrderAlert() {
  const { t } = useTranslation();
  const showAlert = useAlert();
  const { cancelOrder } = usePektoCancelOrderWithToast();
  const cancel = useLatestCallback(cancelOrder);
  const handleAlert = useCallback(
    ({ onClose, isHomeDeliverySelected = false }: CancelQuestion = {}) => {
      showAlert({
        icon: 'error',
        title: t(
          isHomeDeliverySelected
            ? 'pekto:Basket.Amendable.CancelOrder.HomeDelivery.Title'
            : 'pekto:Basket.Amendable.CancelOrder.Title',
        ),
        description: t('pekto:Basket.Amendable.CancelOrder.Body'),
        buttons: [
          {
            text: t(
              isHomeDeliverySelected
                ? 'pekto:Basket.Amendable.CancelOrder.HomeDelivery.PrimaryButton'
                : 'pekto:Basket.Amendable.CancelOrder.PrimaryButton',
            ),
            style: 'destructive',
            onPress: cancel,
          },
          {
            text: t(
              isHomeDeliverySelected
                ? 'pekto:Basket.Amendable.CancelOrder.HomeDelivery.SecondaryButton'
                : 'pekto:Basket.Amendable.CancelOrder.SecondaryButton',
            ),
            style: 'cancel',
            onPress: onClose,
          },
        ],
        onOverlayPress: onClose,
        onBackButtonPress() {
          onClose?.();
          return true;
        },
        tracking: { topic: 'Cancel amendable order' },
      });
    },
    [cancel, showAlert, t],
  );
  return { handleAlert };
}
