/*
 * Lets the customer place an order without the products that can't be had, or go back. The route
 * brings the ids of those order items along with the checkout details; the ids serve both to find
 * the lines to show and to tell the checkout what to delete. After a successful checkout the order
 * is read again for its total, and the confirmation follows.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { formatPriceAmount } from '@/app/numbers/formatPrice';
import { useRequest } from '@/app/cache/useRequest';
import { useTranslation } from '@/i18n/useTranslation';
import type { RouteParameters } from '@/navigation/routeParameters';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { confirmationOf } from '../checkout/confirmation/confirmationOf';
import { getShownOrder } from '../checkout/order/shownOrder';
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

/**
 * Splits the ids from the rest of the route's parameters, since the checkout takes them under
 * another name, orderItemsToDelete.
 */
function useCheckoutWithout({ orderItemIds, ...details }: Route['params']) {
  const showOutcome = useShowOutcome();
  const readOrder = useRequest(pektoOrderDetailDocument);
  const { showOrderLimitExceededBottomSheet } = useShowOrderLimitExceededBottomSheet();
  const { checkOut, isCheckingOutOrder } = useCheckout({
    onOrderLimitExceededError: showOrderLimitExceededBottomSheet,
  });
  return {
    isCheckingOutOrder,
    // The shown order is read at the press, not at render. The comment and phone number of the
    // route are spread last and so replace those it held, even when they are undefined. Without an
    // order in return, no confirmation is shown.
    async checkOut() {
      const { comment, phoneNumber } = details;
      const shown = { ...getShownOrder(), comment, phoneNumber };
      const order = await checkOut(shown, { ...details, orderItemsToDelete: orderItemIds });
      if (!order) return;
      // What the basket came to holds the products that are gone.
      const placed = await readOrder({ orderId: order.orderId }).catch(() => undefined);
      // Stays undefined when the reading failed, and the confirmation then uses the order as the
      // checkout returned it. The test below is for null and not for falsy, so a total of 0 is
      // still formatted and shown.
      const amount = placed?.pektoOrderDetail?.totalPrice;
      showOutcome(
        confirmationOf(
          amount == null ? order : { ...order, totalPrice: formatPriceAmount({ amount }) },
        ),
      );
    },
  };
}
