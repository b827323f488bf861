/*
 * Defines the language-aware cache key of the home screen's notification content.
 */
import { createQueryKey } from '@/app/cache/queryKeys';

export const DYNAMIC_HOMESCREEN_KEYS = {
  aemHomescreenNotificationContent: createQueryKey({
    name: 'aemHomescreenNotificationContent',
    languageAware: true,
  }),
};
