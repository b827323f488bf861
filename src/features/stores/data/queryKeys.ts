import { createQueryKey } from '@/app/cache/queryKeys';

export const DKM_KEYS = {
  preferredStore: createQueryKey({ name: 'dkmPreferredStore' }),
};
