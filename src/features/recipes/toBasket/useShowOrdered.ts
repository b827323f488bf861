/*
 * Takes the customer from a result screen to the products just ordered. The route params of that
 * screen decide between the confirmation of an existing order and the basket. The flag is returned
 * too, so that a caller can name the target in its tracking.
 */
import { type RouteProp, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { formatPriceAmount } from '@/app/numbers/formatPrice';
import type { RouteParameters } from '@/navigation/routeParameters';

type Route = RouteProp<
  RouteParameters,
  'INGREDIENTS_CONVERSION_SUCCESS_SCREEN' | 'INGREDIENTS_CONVERSION_SOME_FAILED_SCREEN'
>;

/** To where the products are now: the order that they joined, or the basket. */
export function useShowOrdered() {
  const navigation = useNavigation();
  const { orderMethod, totalPrice, ...order } = useRoute<Route>().params;
  // An amendable order without an id can't be opened, so it counts as the basket.
  const isReservation = orderMethod.method === 'amendable-order' && Boolean(orderMethod.orderId);

  const showOrdered = () => {
    // The confirmation takes the price as formatted text, while the route holds a number. If there
    // is no parent navigator, nothing happens.
    if (orderMethod.method === 'amendable-order' && isReservation) {
      const { amendableUntil, orderHandoverPoint, orderDeliveryAddress } = order;
      const confirmation = {
        amendableUntil,
        orderHandoverPoint,
        orderDeliveryAddress,
        orderId: orderMethod.orderId,
        totalPrice: formatPriceAmount({ amount: totalPrice }),
      };
      // The way there is over: nobody comes back to it.
      navigation.getParent()?.dispatch(
        StackActions.replace('MODAL_PEKTO_CHECKOUT_NAVIGATOR', {
          screen: 'PEKTO_CHECKOUT_CONFIRMATION_SCREEN',
          params: confirmation,
        }),
      );
      return;
    }
    // With initial set to false the navigators keep their first screen below the basket, so going
    // back leads there.
    navigation.navigate('SHOPS_NAVIGATOR', {
      screen: 'PEKTO_NAVIGATOR',
      initial: false,
      params: { screen: 'PEKTO_BASKET_SCREEN', initial: false },
    });
  };
  return { showOrdered, isReservation };
}
