/*
 * Runs `useSubscription` with the app's query client and its way of sending changes, while the
 * sender, alerts, navigation and secret store are replaced. `toggle` puts a profile in the cache,
 * renders the hook and presses the switches. The outcome is read from the alert titles, the calls
 * to `sent` and the cached list. The table covers who may switch what; the last test covers the
 * early update of the cache and how it is taken back.
 */
import { onlineManager, QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react';
import type { GetProfileQuery } from '@/api/schema';
import { CommunicationChannelType as Channel, NewsletterCommerceId } from '@/api/schema/enums';
import { openChangesOf, sendChangesWith } from '@/app/cache/changes/wiring';
import { UNSAFE_QUERY_CLIENT_REF as client } from '@/app/cache/queryClient';
import type { SendOperation } from '@/app/cache/useRequest';
import { GraphQLClientContext } from '@/app/server/useGraphQLClient';
import { setupI18n } from '@/app/language/setupI18n';
import { PROFILE_KEYS } from '@/features/profile';
import { Analytics } from '@/identity/analytics/analytics';
import { NEWSLETTER_KEYS } from './newsletterKeys';
import type { NewsletterSubscription } from './useNewsletterSubscriptions';
import { useSubscription } from './useSubscription';

jest.mock('@/platform/secureStore', () => ({ readSecret: () => 'k'.repeat(32) }));
jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({}) }));

/**
 * Jest lifts `jest.mock` above the imports and lets a factory use an outer variable only if its
 * name begins with `mock`. It is read when the hook renders, by which time it has its value.
 */
const mockShowAlert = jest.fn();
jest.mock('@/ui/alerts/useAlert', () => ({ useAlert: () => mockShowAlert }));

const sent = jest.fn();

/**
 * Starts as not subscribed, so a press asks to subscribe.
 */
const subscription = (communicationChannelId: string, channel: Channel | null) =>
  ({
    communicationChannelId,
    communicationChannelType: channel,
    isSubscribed: false,
    shortDescription: communicationChannelId,
  }) as NewsletterSubscription;

const ADDRESS = { streetName: 'Lindelaan', postalCode: '9000' };

/** Presses the switch of a customer with this profile. */
function toggle(profile: object, subscriptions: NewsletterSubscription[]) {
  // Has to be there before the hook renders, since the switches are pressed right after the first
  // render.
  client.setQueryData(PROFILE_KEYS.profile, { profile } as GetProfileQuery);
  const { result } = renderHook(() => useSubscription({ commerceId: 'harvel', store: 'Harvel' }), {
    wrapper: ({ children }) => (
      <QueryClientProvider client={client}>
        <GraphQLClientContext value={{ withDefaultHeaders: () => ({}) } as never}>
          {children}
        </GraphQLClientContext>
      </QueryClientProvider>
    ),
  });
  // All presses come in one go, so a repeated subscription still carries its old `isSubscribed`.
  for (const each of subscriptions) result.current.handleUpdateSubscription(each);
}

const chosen = () =>
  client
    .getQueryData(NEWSLETTER_KEYS.newsletterSubscriptions)
    ?.newsletterSubscriptions?.commerceList?.[0]?.communicationSubscriptionList?.map(
      ({ isSubscribed }) => isSubscribed,
    );

beforeEach(async () => {
  await setupI18n();
  client.clear();
  mockShowAlert.mockClear();
  // `mockReset` also drops a one-time answer that was never used, which `mockClear` would keep for
  // the next test.
  sent.mockReset().mockResolvedValue({ updateNewsletterSubscription: { result: true } });
  onlineManager.setOnline(true);
  // Another name for each test, so that no two share their changes.
  openChangesOf(String(Math.random()));
  sendChangesWith(sent as SendOperation);
});

// Each row has a channel, a profile and the title of the question to expect, if any. The first two
// refuse advertising on the other channel, which must not matter. The third lacks an address and
// refuses post as well: the address is asked for first.
test.each([
  ['a newsletter', Channel.Email, { isRobinsonPost: true }, undefined],
  ['a leaflet', Channel.Post, { address: ADDRESS, isRobinsonMail: true }, undefined],
  ['a leaflet without an address', Channel.Post, { isRobinsonPost: true }, 'We need your address'],
  [
    'a newsletter, though no advertising was wanted',
    Channel.Email,
    { isRobinsonMail: true },
    'Do you want to allow communication from Harvel Group?',
  ],
  [
    'a leaflet, though no advertising was wanted',
    Channel.Post,
    { address: ADDRESS, isRobinsonPost: true },
    'Do you want to allow communication from Harvel Group?',
  ],
])('%s', async (_name, channel, profile, question) => {
  toggle(profile, [subscription('weekly', channel)]);
  // The question comes during the press, so there is nothing to wait for; sending may take a
  // moment.
  expect(mockShowAlert.mock.calls.map(([alert]) => alert.title)).toEqual(
    question ? [question] : [],
  );
  if (!question) await waitFor(() => expect(sent).toHaveBeenCalledTimes(1));
  else expect(sent).not.toHaveBeenCalled();
});

test('a newsletter that is refused takes back only itself; a double press counts once', async () => {
  const trackEvent = jest.spyOn(Analytics, 'trackEvent');
  const subscriptions = ['refused', 'taken'].map((id) => subscription(id, Channel.Email));
  client.setQueryData(NEWSLETTER_KEYS.newsletterSubscriptions, {
    newsletterSubscriptions: {
      isRobinsonMail: null,
      isRobinsonPost: null,
      commerceList: [
        { commerceId: NewsletterCommerceId.Harvel, communicationSubscriptionList: subscriptions },
      ],
    },
  });
  // Only the first request gets this answer, the next one the `true` from `beforeEach`. It is
  // therefore the order of sending, not the id, that has `refused` turned down.
  sent.mockResolvedValueOnce({ updateNewsletterSubscription: { result: false } });
  // Four presses on two newsletters: the last two find their wish already in the cache, which
  // leaves two events.
  toggle({}, [...subscriptions, ...subscriptions]);
  expect(trackEvent).toHaveBeenCalledTimes(2);
  // Both have moved before any answer is in.
  expect(chosen()).toEqual([true, true]);
  await waitFor(() => expect(chosen()).toEqual([false, true]));
  await waitFor(() => expect(sent).toHaveBeenCalledTimes(2));
  // Looked at again after the second request, which must not bring the refused one back.
  expect(chosen()).toEqual([false, true]);
});
