import { now } from '../control/state.ts';
import { text, type Text } from '../world/language.ts';
import { NEWSLETTERS, type Subscription, subscriptions } from '../world/newsletters.ts';
import { profiles } from '../world/profiles.ts';
import { registered, say, type Context } from './context.ts';
import { badRequest } from './refusal.ts';

export const newsletterResolvers = {
  newsletterSubscriptions: (_: object, context: Context) => {
    const { sub } = registered(context);
    const chosen = subscriptions.get(sub);
    const { isRobinsonMail, isRobinsonPost } = profiles.get(sub);
    const senders = Map.groupBy(NEWSLETTERS, ({ sender }) => sender);
    return {
      isRobinsonMail,
      isRobinsonPost,
      commerceList: [...senders].map(([commerceId, letters]) => ({
        commerceId,
        communicationSubscriptionList: letters.map((letter, index) => {
          const choice = chosen[letter.id];
          const subscriptionType = typeOf(choice);
          return {
            communicationChannelId: letter.id,
            communicationChannelType: letter.channel,
            isSubscribed: choice?.isSubscribed ?? false,
            sequenceNumber: index + 1,
            shortDescription: say(letter.name, context),
            longDescription: say(letter.about, context),
            subscriptionType,
            subscriptionTypeLabel: say(TYPE_LABELS[subscriptionType]!, context),
            updatedAt: choice?.updatedAt ?? null,
          };
        }),
      })),
    };
  },
  updateNewsletterSubscription: (
    {
      communicationChannelId: id,
      subscribe,
    }: { communicationChannelId: string; subscribe: boolean },
    context: Context,
  ) => {
    const { sub } = registered(context);
    if (!NEWSLETTERS.some((letter) => letter.id === id))
      badRequest('newsletter', 'There is no such newsletter.');
    subscriptions.change(sub, (chosen) => {
      chosen[id] = { isSubscribed: subscribe, updatedAt: now().toISOString() };
    });
    return { result: true };
  },
};

function typeOf(choice: Subscription | undefined) {
  if (!choice) return 'NotSubscribed';
  if (choice.isByPurchase) return 'Purchase';
  return choice.isSubscribed ? 'OptIn' : 'OptOut';
}

const TYPE_LABELS: Record<string, Text> = {
  OptIn: text('Ingeschreven', 'Inscrit', 'Subscribed'),
  OptOut: text('Uitgeschreven', 'Désinscrit', 'Unsubscribed'),
  Purchase: text('Klant', 'Client', 'Customer'),
  NotSubscribed: text('Niet ingeschreven', 'Non inscrit', 'Not subscribed'),
};
