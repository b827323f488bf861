import { useNavigation } from '@react-navigation/native';
import { type QueryClient, useQueryClient } from '@tanstack/react-query';
import { doOnce } from '@/app/cache/doOnce';
import { useCommand, useRequest } from '@/app/cache/useRequest';
import { useTellFailure } from '@/app/errors/useTellFailure';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { getPektoBasketDocument, refetchBasket } from '@/features/ecommerce/basket';
import { useTranslation } from '@/i18n/useTranslation';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { refetchOrders } from '../data/refetchOrders';
import { pektoCheckoutOrderDocument } from '../operations';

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
  const checkOut = useCommand(pektoCheckoutOrderDocument);
  const tellFailure = useTellFailure();
  return async (orderId: string) => {
    const isOpen = async () => (await readBasket({})).pektoBasket?.orderId === orderId;
    try {
      if (await isOpen())
        await doOnce<unknown>(
          () => checkOut({ technicalContext: { appSignature: getTechnicalContext() } }),
          async () => ((await isOpen()) ? undefined : {}),
        );
    } catch (error) {
      const message = t('errors:Shops.Pekto.Checkout.RequestFailed');
      tellFailure(error, { message, topic: 'something went wrong while closing an amended order' });
      void readAnew(client);
      return;
    }
    await readAnew(client);
    showOutcome(() =>
      navigation.navigate('MODAL_NAVIGATOR', {
        screen: 'PEKTO_ORDER_DETAIL_SCREEN',
        params: { orderId },
      }),
    );
  };
}

const readAnew = (client: QueryClient) =>
  Promise.all([refetchBasket(client), refetchOrders(client)]);
