/*
 * Splits what one owner sends into a section for each channel and drops the empty ones, so an
 * unknown owner gives an empty list.
 */
import { CommunicationChannelType } from '@/api/schema/enums';
import type { NewsletterOwner, NewsletterSubscription } from './useNewsletterSubscriptions';

const { Email, Post } = CommunicationChannelType;

type Section = { channel: CommunicationChannelType; data: NewsletterSubscription[] };

/** What one owner sends: first what comes by e-mail, then what comes by post. */
export function getSections(owners: readonly NewsletterOwner[], commerceId: string): Section[] {
  const all =
    owners.find((owner) => owner.commerceId === commerceId)?.communicationSubscriptionList ?? [];
  // An entry of another channel lands in no section. A missing sequence number counts as 0: 2,
  // null, 1 become null, 1, 2.
  return [Email, Post]
    .map((channel) => ({
      channel,
      data: all
        .filter((each) => each.communicationChannelType === channel)
        .toSorted((one, other) => (one.sequenceNumber ?? 0) - (other.sequenceNumber ?? 0)),
    }))
    .filter(({ data }) => data.length > 0);
}
