import type { NewsletterSubscriptionsQuery } from '@/api/schema';
import { APIError } from '@/app/cache/APIError';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { newsletterSubscriptionsDocument } from '../operations';
import { NEWSLETTER_KEYS } from './newsletterKeys';

/** Somebody who writes to customers, with all that can be had from them. */
export type NewsletterOwner = NonNullable<
  NonNullable<NewsletterSubscriptionsQuery['newsletterSubscriptions']>['commerceList']
>[number];

export type NewsletterSubscription = NonNullable<
  NewsletterOwner['communicationSubscriptionList']
>[number];

const NONE: readonly NewsletterOwner[] = [];
const error = new APIError();

/** Who writes to the customer, by e-mail and by post. */
export function useNewsletterSubscriptions() {
  const { data, isLoading, isLoadingError, isPending, refetch } = useCreateQuery({
    document: newsletterSubscriptionsDocument,
    queryKey: NEWSLETTER_KEYS.newsletterSubscriptions,
    meta: { error },
  });
  const commerceList = data?.newsletterSubscriptions?.commerceList ?? NONE;
  return { isLoading, isLoadingError, isPending, commerceList, refetch };
}
