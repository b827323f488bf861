/*
 * Names the cache entry that the query fills and that a changed subscription rewrites.
 */
import type { NewsletterSubscriptionsQuery } from '@/api/schema';
import { createQueryKey } from '@/app/cache/queryKeys';

export const NEWSLETTER_KEYS = {
  newsletterSubscriptions: createQueryKey<NewsletterSubscriptionsQuery>({
    name: 'newsletterSubscriptions',
    languageAware: true,
  }),
};
