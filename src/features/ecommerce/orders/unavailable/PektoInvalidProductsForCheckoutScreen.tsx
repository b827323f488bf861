import { type RouteProp, useRoute } from '@react-navigation/native';
import { formatPriceAmount } from '@/app/numbers/formatPrice';
import { useRequest } from '@/app/cache/useRequest';
import {
  usePektoBasketContextAmendableUntil,
  usePektoBasketContextDeliveryAddress,
  usePektoBasketContextHandoverPoint,
} from '@/features/ecommerce/basket';
import { useTranslation } from '@/i18n/useTranslation';
import type { RouteParameters } from '@/navigation/routeParameters';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { useCheckout } from '../checkout/order/useCheckout';
import { useShowOrderLimitExceededBottomSheet } from '../checkout/sheets/useShowOrderLimitExceededBottomSheet';
import { pektoOrderDetailDocument } from '../operations';
import { ReadOnlyLine } from './ReadOnlyLine';
import { UnavailableProductsFrame } from './UnavailableProductsFrame';
import { useLinesOfBasket } from './useLinesOfBasket';

type Route = RouteProp<RouteParameters, 'PEKTO_INVALID_PRODUCTS_FOR_CHECKOUT_SCREEN'>;

/** The order can be placed without these products. */
export function PektoInvalidProductsForCheckoutScreen() {
  const { t } = useTranslation();
  const { params } = useRoute<Route>();
  const lines = useLinesOfBasket('orderItemId', params.orderItemIds);
  const { checkOut, isCheckingOutOrder } = useCheckoutWithout(params);
  return (
    <UnavailableProductsFrame
      title={t('pekto:Checkout.InvalidProducts.PayAttention.Title')}
      message={t('pekto:Checkout.InvalidProducts.PayAttention.Body')}
      lines={lines}
      renderLine={(line) => <ReadOnlyLine line={line} />}
      confirm={{
        title: t('pekto:Checkout.InvalidProducts.ConfirmButton'),
        testID: 'changeHandoverPointButton',
        isLoading: isCheckingOutOrder,
        onPress: checkOut,
      }}
      cancelTitle={t('pekto:Checkout.InvalidProducts.CancelButton')}
    />
  );
}

function useCheckoutWithout({
  orderItemIds,
  nonFoodOrders,
  comment,
  phoneNumber,
}: Route['params']) {
  const showOutcome = useShowOutcome();
  const orderHandoverPoint = usePektoBasketContextHandoverPoint();
  const orderDeliveryAddress = usePektoBasketContextDeliveryAddress();
  const amendableUntil = usePektoBasketContextAmendableUntil();
  const readOrder = useRequest(pektoOrderDetailDocument);
  const { showOrderLimitExceededBottomSheet } = useShowOrderLimitExceededBottomSheet();
  const { handleCheckoutOrder, isCheckingOutOrder } = useCheckout({
    enabledNonFoodPartners: nonFoodOrders,
    orderItemsToDelete: orderItemIds,
    onOrderLimitExceededError: showOrderLimitExceededBottomSheet,
    async onSuccessCheckout({ orderId, totalPrice }) {
      // What the basket came to holds the products that are gone.
      const order = await readOrder({ orderId }).catch(() => undefined);
      const amount = order?.pektoOrderDetail?.totalPrice ?? totalPrice;
      showOutcome({
        screen: 'MODAL_PEKTO_CHECKOUT_NAVIGATOR',
        params: {
          screen: 'PEKTO_CHECKOUT_CONFIRMATION_SCREEN',
          params: {
            orderHandoverPoint,
            orderDeliveryAddress,
            orderId,
            totalPrice: formatPriceAmount({ amount }),
            amendableUntil,
            comment,
            phoneNumber,
          },
        },
      });
    },
  });
  return { checkOut: () => handleCheckoutOrder({ comment, phoneNumber }), isCheckingOutOrder };
}
