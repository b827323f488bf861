/*
 * Builds the cache keys under which the mobility status is kept and its activation is run as a
 * mutation.
 */
import type { ActivateMobilityMutationVariables, MobilityStatusQuery } from '@/api/schema';
import { createQueryKey } from '@/app/cache/queryKeys';

export const MOBILITY_FUNCTION_KEYS = {
  mobilityStatus: createQueryKey<MobilityStatusQuery>({ name: 'mobilityStatus' }),
  activateMobility: (variables?: ActivateMobilityMutationVariables) =>
    createQueryKey({ name: 'activateMobility', variables }),
};
