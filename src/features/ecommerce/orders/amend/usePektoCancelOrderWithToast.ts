import {
  getShownBasket,
  getShownContext,
  isHomeDeliveryService,
} from '@/features/ecommerce/basket';
import { useTranslation } from '@/i18n/useTranslation';
import { useToast } from '@/ui/toasts/useToast';
import { usePektoCancelOrder } from './usePektoCancelOrder';

/** Cancels the order that is the basket now, and says so. */
export function usePektoCancelOrderWithToast({ onCompleted }: { onCompleted?: () => void } = {}) {
  const { t } = useTranslation();
  const { showToast } = useToast();
  const { cancelOrder, isCancellingOrder } = usePektoCancelOrder({
    errorMessage: t('errors:Shops.Pekto.Basket.CancelAmendableOrderFailed'),
    onSuccessCallback: () => {
      const isHomeDelivery = isHomeDeliveryService(getShownContext()?.handoverPoint?.serviceType);
      showToast({
        text: t(
          isHomeDelivery
            ? 'pekto:Basket.Amendable.CancelOrder.HomeDelivery.SuccessMessage'
            : 'pekto:Basket.Amendable.CancelOrder.SuccessMessage',
        ),
        tracking: { topic: 'Amendable order is cancelled' },
      });
      onCompleted?.();
    },
  });
  return {
    cancelOrder: () => {
      const orderId = getShownBasket()?.pektoBasket?.orderId;
      if (orderId) cancelOrder(orderId);
    },
    cancelOrderWithId: cancelOrder,
    isCancellingOrder,
  };
}
