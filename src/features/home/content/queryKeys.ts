/*
 * Names the cache entries of the two home screen queries, both marked as dependent on the
 * language.
 */
import { createQueryKey } from '@/app/cache/queryKeys';

export const DYNAMIC_HOMESCREEN_KEYS = {
  aemHomescreenContent: createQueryKey({ name: 'aemHomescreenContent', languageAware: true }),
  aemHomescreenNotificationContent: createQueryKey({
    name: 'aemHomescreenNotificationContent',
    languageAware: true,
  }),
};
