/*
 * Holds the cache key that reading and saving the promo code share.
 */
import type { MobilityPromoCodeQuery } from '@/api/schema';
import { createQueryKey } from '@/app/cache/queryKeys';

export const MOBILITY_PROMOCODE_KEYS = {
  mobilityPromoCode: createQueryKey<MobilityPromoCodeQuery>({ name: 'mobilityPromoCode' }),
};
