import { StackActions } from '@react-navigation/native';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { usePektoBasket } from '@/features/ecommerce/basket';
import { UNSAFE_NAV_REF_STATIC as navigation } from '@/navigation/containerReference';

/** From the screen where a time was chosen, once it is reserved: to the basket, or back into the checkout. */
export function useLeadOnWithTime(isCheckoutFlowActive = false) {
  const { groupedBasketItems } = usePektoBasket();
  // By then the basket has come anew.
  return useLatestCallback(() => {
    if (!isCheckoutFlowActive) {
      navigation.navigate('PEKTO_BASKET_SCREEN');
      return;
    }
    const productIds = groupedBasketItems
      .filter(({ type }) => type === 'unavailable')
      .flatMap(({ data }) => data.map(({ id }) => id));
    // The checkout ends at the basket, not at the choice of a time.
    navigation.goBack();
    if (productIds.length > 0)
      navigation.navigate('MODAL_NAVIGATOR', {
        screen: 'MODAL_PEKTO_UNAVAILABLE_PRODUCTS_NAVIGATOR',
        params: { screen: 'PEKTO_UNAVAILABLE_PRODUCTS_FOR_BASKET_SCREEN', params: { productIds } },
      });
    else
      navigation.dispatch(
        StackActions.push('MODAL_NAVIGATOR', {
          screen: 'MODAL_PEKTO_CHECKOUT_NAVIGATOR',
          params: { screen: 'PEKTO_CHECKOUT_STEPS_SCREEN' },
        }),
      );
  });
}
