import type { QueryClient } from '@tanstack/react-query';
import { PEKTO_BASKET_CONTEXT_KEYS, PEKTO_BASKET_KEYS } from './queryKeys';

/** After something that changed much of it. Ends when both are there, or couldn't be had. */
export function refetchBasket(client: QueryClient) {
  const queryKey = PEKTO_BASKET_KEYS.pektoBasket;
  // One that nobody reads isn't asked for before the next screen opens, and would show there as the new one.
  client.removeQueries({ queryKey, type: 'inactive' });
  return Promise.all([
    client.invalidateQueries({ queryKey }),
    client.invalidateQueries({ queryKey: PEKTO_BASKET_CONTEXT_KEYS.pektoBasketContext }),
  ]);
}
