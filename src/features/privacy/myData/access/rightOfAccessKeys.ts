/*
 * Holds the typed key under which the status is read, changed and tested.
 */
import type { GetRightOfAccessStatusQuery } from '@/api/schema';
import { createQueryKey } from '@/app/cache/queryKeys';

export const RIGHT_OF_ACCESS_KEYS = {
  rightOfAccessStatus: createQueryKey<GetRightOfAccessStatusQuery>({
    name: 'rightOfAccessStatus',
    languageAware: true,
  }),
};
