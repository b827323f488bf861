import { useNavigation } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useRequest } from '@/app/cache/useRequest';
import { useTellFailure } from '@/app/errors/useTellFailure';
import { getPektoBasketDocument, refetchBasket } from '@/features/ecommerce/basket';
import { useTranslation } from '@/i18n/useTranslation';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { useCheckout } from '../checkout/order/useCheckout';
import { refetchOrders } from '../data/refetchOrders';

/**
 * Leaves an order whose time for changes is over. As a rule the server has closed it already, and the basket is
 * another one by then: only what is still this order is sent.
 */
export function useCloseAmendedOrder() {
  const { t } = useTranslation();
  const client = useQueryClient();
  const navigation = useNavigation();
  const showOutcome = useShowOutcome();
  const readBasket = useRequest(getPektoBasketDocument);
  const { checkOut } = useCheckout();
  const tellFailure = useTellFailure();
  return async (orderId: string) => {
    try {
      const { pektoBasket } = await readBasket({});
      // Says itself why it can't be sent.
      if (pektoBasket?.orderId === orderId && !(await checkOut({ orderId }))) return;
    } catch (error) {
      const message = t('errors:Shops.Pekto.Checkout.RequestFailed');
      tellFailure(error, { message, topic: 'something went wrong while closing an amended order' });
      return;
    }
    await Promise.all([refetchBasket(client), refetchOrders(client)]);
    showOutcome(() =>
      navigation.navigate('MODAL_NAVIGATOR', {
        screen: 'PEKTO_ORDER_DETAIL_SCREEN',
        params: { orderId },
      }),
    );
  };
}
