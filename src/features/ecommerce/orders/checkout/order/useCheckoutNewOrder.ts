import { useNavigation } from '@react-navigation/native';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import type { BasketToCheck } from './findObstacle';
import { useValidateBasket } from './useValidateBasket';

/** From the basket to the steps at whose end the order is placed. */
export function useCheckoutNewOrder(basket: BasketToCheck) {
  const navigation = useNavigation();
  const showOutcome = useShowOutcome();
  const { validateBasket, isValidating } = useValidateBasket(basket);
  return {
    async handleCheckoutNewOrder() {
      if ((await validateBasket()) !== 'valid') return;
      showOutcome(() =>
        navigation.navigate('MODAL_NAVIGATOR', {
          screen: 'MODAL_PEKTO_CHECKOUT_NAVIGATOR',
          params: { screen: 'PEKTO_CHECKOUT_STEPS_SCREEN' },
        }),
      );
    },
    isCheckingNewOrder: isValidating,
  };
}
