/*
 * Returns a function that tells the customer the order can't be changed any more. Calling it
 * starts a basket refetch without waiting for it and opens the alert at once, with wording for
 * home delivery or for the other service types. The primary button closes the amended order
 * through useCloseAmendedOrder, the other one goes to the order history.
 */
import { useNavigation } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import {
  formatHandoverPointDateTime,
  isHomeDeliveryService,
  type PektoHandoverPoint,
  refetchBasket,
} from '@/features/ecommerce/basket';
import { useTranslation } from '@/i18n/useTranslation';
import { useThemedStyles } from '@/theme/themedStyles';
import { useAlert } from '@/ui/alerts/useAlert';
import { useCloseAmendedOrder } from './useCloseAmendedOrder';

type Options = {
  orderId: string | null | undefined;
  handoverPoint: PektoHandoverPoint | null | undefined;
};

/** The order that was being changed can't be changed any more. */
export function usePektoOrderNotAmendableAlert({ orderId, handoverPoint }: Options) {
  const { t } = useTranslation();
  const client = useQueryClient();
  const showAlert = useAlert();
  const navigation = useNavigation();
  const { errorForeground } = useThemedStyles().theme.colors;
  const closeAmendedOrder = useCloseAmendedOrder();
  // This function is new on every render, so an effect that lists it as a dependency runs again
  // each time. In return it reads the orderId and handoverPoint of the latest render.
  return () => {
    // The server has closed it as a rule, and what was in the basket before is back.
    void refetchBasket(client);
    const isHomeDelivery = isHomeDeliveryService(handoverPoint?.serviceType);
    // Only the description takes this text; the titles have no placeholder filled in.
    const datetime = formatHandoverPointDateTime(handoverPoint, {
      useTimeUnit: t('Global.TimeUnit'),
    });
    showAlert({
      icon: 'FunctionalWarningCircle',
      iconColor: errorForeground,
      title: t(
        isHomeDelivery
          ? 'pekto:Basket.OrderClosedAlert.Aort.HomeDelivery.Title'
          : 'pekto:Basket.OrderClosedAlert.Aort.Title',
      ),
      description: t(
        isHomeDelivery
          ? 'pekto:Basket.OrderClosedAlert.Aort.HomeDelivery.Body'
          : 'pekto:Basket.OrderClosedAlert.Aort.Body',
        { datetime },
      ),
      buttons: [
        {
          text: t('pekto:Basket.OrderClosedAlert.Aort.PrimaryButton'),
          style: 'primary',
          // Without an orderId there is nothing to close and the press does nothing more. The void
          // drops the result, as the button doesn't wait for it.
          onPress: () => void (orderId && closeAmendedOrder(orderId)),
        },
        {
          text: t(
            isHomeDelivery
              ? 'pekto:Basket.OrderClosedAlert.Aort.HomeDelivery.SecondaryButton'
              : 'pekto:Basket.OrderClosedAlert.Aort.SecondaryButton',
          ),
          style: 'cancel',
          onPress: () => navigation.navigate('PEKTO_ORDER_HISTORY_OVERVIEW_SCREEN'),
        },
      ],
      tracking: { topic: 'Order not amendable anymore alert' },
    });
  };
}
