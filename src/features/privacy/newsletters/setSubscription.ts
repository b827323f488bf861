/*
 * Defines the change that switches one newsletter or leaflet. `send` passes it to the server, and
 * the function given to `showIn` makes the same change in the cached list. Both find the
 * subscription by `communicationChannelId`.
 */
import { CommunicationSubscriptionType } from '@/api/schema/enums';
import { defineChange } from '@/app/cache/changes/defineChange';
import { RefusedError } from '@/app/cache/changes/judge';
import { translate } from '@/i18n/engine';
import { updateNewsletterSubscriptionDocument } from '../operations';
import { NEWSLETTER_KEYS } from './newsletterKeys';

const { OptIn, OptOut } = CommunicationSubscriptionType;

type SetSubscription = {
  communicationChannelId: string;
  subscribe: boolean;
  /** As the customer reads it. */
  name: string;
  /**
   * Fixed by the caller and not sent, so that the function for the cache gives the same result
   * however often it runs.
   */
  updatedAt: string;
};

/** Subscribes to a newsletter or leaflet, or ends that. */
export const setSubscription = defineChange<SetSubscription>({
  name: 'privacy.setNewsletterSubscription',
  lastWins: true,
  // Only the channel, so changes to two different newsletters have no id in common.
  touches: ({ communicationChannelId }) => [communicationChannelId],
  describe: ({ name }) => name,
  explain: () => translate('errors:Profile.Newsletter.Subscriptions.UpdateSubscriptionFailed'),
  topic: () => 'failed to update news letter',
  async send({ communicationChannelId, subscribe }, { request }) {
    const answer = await request(updateNewsletterSubscriptionDocument, {
      communicationChannelId,
      subscribe,
    });
    // An answer can arrive without an error and still say no: a `result` that is false or missing
    // has to fail here, or the refusal would pass for a success.
    if (!answer.updateNewsletterSubscription?.result) throw new RefusedError();
  },
}).showIn(
  NEWSLETTER_KEYS.newsletterSubscriptions,
  (data, { communicationChannelId, subscribe, updatedAt }) => {
    const subscriptionType = subscribe ? OptIn : OptOut;
    const { newsletterSubscriptions: record } = data;
    // Either field may differ: an entry with `isSubscribed` true but still `OptOut` is news to
    // someone who subscribes.
    const isNews = record?.commerceList?.some((owner) =>
      owner.communicationSubscriptionList?.some(
        (each) =>
          each.communicationChannelId === communicationChannelId &&
          (each.isSubscribed !== subscribe || each.subscriptionType !== subscriptionType),
      ),
    );
    // The same object means that nothing has changed. From here on `record` and `commerceList` are
    // sure to exist, which the `!` below relies on.
    if (!isNews) return data;
    const commerceList = record!.commerceList!.map((owner) => ({
      ...owner,
      communicationSubscriptionList: (owner.communicationSubscriptionList ?? []).map((each) =>
        each.communicationChannelId === communicationChannelId
          ? { ...each, isSubscribed: subscribe, subscriptionType, updatedAt }
          : each,
      ),
    }));
    return { newsletterSubscriptions: { ...record!, commerceList } };
  },
);
