import type { OrderMethod } from './conversion';

/**
 * Tells whether the products are where they should be, also once the screen is left. A run counts for the choice that
 * it was made with: who reopens an order once more has made another.
 */
export const runs = new WeakMap<OrderMethod, Promise<boolean>>();
