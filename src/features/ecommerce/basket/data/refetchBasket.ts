import type { QueryClient } from '@tanstack/react-query';
import { PEKTO_BASKET_CONTEXT_KEYS, PEKTO_BASKET_KEYS } from './queryKeys';

/** After something that changed much of it. Ends when both are there, or couldn't be had. */
export const refetchBasket = (client: QueryClient) =>
  Promise.all([
    client.refetchQueries({ queryKey: PEKTO_BASKET_KEYS.pektoBasket }),
    client.refetchQueries({ queryKey: PEKTO_BASKET_CONTEXT_KEYS.pektoBasketContext }),
  ]);
