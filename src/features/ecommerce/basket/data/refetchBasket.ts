import type { QueryClient } from '@tanstack/react-query';
import { PEKTO_BASKET_CONTEXT_KEYS, PEKTO_BASKET_KEYS } from './queryKeys';

/** After something that changed much of it. Ends when both are there, or couldn't be had. */
export function refetchBasket(client: QueryClient) {
  const queryKey = PEKTO_BASKET_KEYS.pektoBasket;
  // One that an earlier run has left isn't asked for before somebody reads it, and would show as the new one.
  client.removeQueries({ queryKey, predicate: (query) => query.isDisabled() });
  return Promise.all([
    client.refetchQueries({ queryKey }),
    client.refetchQueries({ queryKey: PEKTO_BASKET_CONTEXT_KEYS.pektoBasketContext }),
  ]);
}
