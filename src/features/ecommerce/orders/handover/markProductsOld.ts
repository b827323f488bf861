import type { QueryClient } from '@tanstack/react-query';
import {
  PEKTO_LISTS_KEYS,
  PEKTO_PRODUCT_RETRIEVAL_KEYS,
  PEKTO_PROMOTIONS_KEYS,
} from '@/features/ecommerce/basket';

/**
 * Pages and strips of products tell what can be had at another point or on another day: the next screen that shows them
 * asks again. Those that are open stay, for the customer may be changing amounts there.
 */
export function markProductsOld(client: QueryClient): void {
  const groups = [PEKTO_PRODUCT_RETRIEVAL_KEYS, PEKTO_LISTS_KEYS, PEKTO_PROMOTIONS_KEYS];
  for (const key of groups.flatMap((group) => Object.values(group)))
    void client.invalidateQueries({
      queryKey: typeof key === 'function' ? key() : key,
      refetchType: 'none',
    });
}
