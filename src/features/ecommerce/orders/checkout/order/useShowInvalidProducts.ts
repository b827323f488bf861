import { useShowOutcome } from '@/navigation/useShowOutcome';
import type { InvalidProducts } from './useCheckout';

/** Asks whether to order without what has sold out since. */
export function useShowInvalidProducts() {
  const showOutcome = useShowOutcome();
  return (refusal: InvalidProducts) =>
    showOutcome({
      screen: 'MODAL_PEKTO_UNAVAILABLE_PRODUCTS_NAVIGATOR',
      params: { screen: 'PEKTO_INVALID_PRODUCTS_FOR_CHECKOUT_SCREEN', params: refusal },
    });
}
