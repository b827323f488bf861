/*
 * Decides what a press on a newsletter switch leads to: a question about a missing address, the
 * handling of a refusal of advertising, or the change itself. The profile tells about the address,
 * `useRobinson` about the refusals, and the query cache about the latest state of the switch.
 * `handleUpdateSubscription` goes through them in that order and stops at the first obstacle, so
 * tracking and `setSubscription` come last.
 */
import { useNavigation } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import type { GetProfileQuery } from '@/api/schema';
import { CommunicationChannelType } from '@/api/schema/enums';
import { getFullAddress } from '@/app/addresses/fullAddress';
import { useSelectProfile } from '@/features/profile';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { useAlert } from '@/ui/alerts/useAlert';
import { useRobinson } from '../doNotMail/useRobinson';
import { NEWSLETTER_KEYS } from './newsletterKeys';
import { setSubscription } from './setSubscription';
import type { NewsletterSubscription } from './useNewsletterSubscriptions';

const { Email, Post } = CommunicationChannelType;

/** Switches the newsletters of one owner, whose name the customer reads where something is missing. */
export function useSubscription({ commerceId, store }: { commerceId: string; store: string }) {
  const { t } = useTranslation();
  const showAlert = useAlert();
  const navigation = useNavigation();
  const client = useQueryClient();
  const { isRobinsonMail, isRobinsonPost, handleUpdate } = useRobinson();
  // `hasAddress` is `undefined` until there is a profile, and true or false from then on.
  const { data: hasAddress, ...profile } = useSelectProfile({ select: selectHasAddress });

  const askForAddress = () =>
    showAlert({
      title: t('Profile.Newsletter.Subscriptions.Address.Title'),
      description: t('Profile.Newsletter.Subscriptions.Address.BodyCopy', { store }),
      buttons: [
        {
          text: t('Profile.Newsletter.Subscriptions.Address.PrimaryButton'),
          onPress: () => navigation.navigate('PROFILE_USERINFO_ADDRESS'),
        },
        { text: t('Profile.Newsletter.Subscriptions.Address.TertiaryButton'), style: 'cancel' },
      ],
      tracking: { topic: '' },
    });

  // Reads the cache at the moment of the press, not what was last rendered. A list or channel that
  // isn't there gives `undefined`, which equals neither wish and so stops nothing.
  const isSubscribed = (channelId: string) =>
    client
      .getQueryData(NEWSLETTER_KEYS.newsletterSubscriptions)
      ?.newsletterSubscriptions?.commerceList?.flatMap(
        ({ communicationSubscriptionList: all }) => all ?? [],
      )
      .find((each) => each.communicationChannelId === channelId)?.isSubscribed;

  const handleUpdateSubscription = (subscription: NewsletterSubscription) => {
    const { communicationChannelId, communicationChannelType: channel } = subscription;
    // An address that isn't known yet counts as missing here, so `isProfileKnown` should be looked
    // at before anyone can press.
    if (channel === Post && !hasAddress) return askForAddress();
    // Each refusal holds for its own channel: with only `isRobinsonMail` set, a leaflet goes
    // through. A channel that is neither, or null, is never blocked.
    const isBlocked = channel === Email ? isRobinsonMail : channel === Post && isRobinsonPost;
    if (isBlocked) return handleUpdate(channel ?? undefined);

    const name = subscription.shortDescription ?? '';
    // Goes by the subscription as it was handed over: two quick presses both come with false, and
    // both want true.
    const subscribe = !subscription.isSubscribed;
    // The second press of two comes before the switch has moved.
    if (isSubscribed(communicationChannelId) === subscribe) return;
    // Counts the wish, not the outcome: a change that the server refuses later has been tracked
    // too.
    Analytics.trackEvent({
      event_name: subscribe ? 'newsletter subscribe' : 'newsletter unsubscribe',
      newsletter_name: name,
      newsletter_brand: commerceId,
      newsletter_type: channel === Email ? 'newsletter' : 'folder',
    });
    const updatedAt = new Date().toISOString();
    setSubscription({ communicationChannelId, subscribe, name, updatedAt });
  };

  return {
    isRobinson: isRobinsonMail || isRobinsonPost,
    handleUpdateSubscription,
    /** Until it is known, nobody can tell what a customer may switch. */
    isProfileKnown: hasAddress !== undefined,
    hasProfileFailed: profile.isLoadingError,
    refetchProfile: profile.refetch,
  };
}

/**
 * Kept outside the hook, so that it is the same function at each render.
 */
const selectHasAddress = ({ profile }: GetProfileQuery) =>
  Boolean(getFullAddress(profile?.address));
