import type { PlacedOrder } from '../checkoutParameters';

/** For `useShowOutcome`: whoever has ordered has to see it, wherever they are by then. */
export const confirmationOf = (order: PlacedOrder) =>
  ({
    screen: 'MODAL_PEKTO_CHECKOUT_NAVIGATOR',
    params: { screen: 'PEKTO_CHECKOUT_CONFIRMATION_SCREEN', params: order },
  }) as const;
