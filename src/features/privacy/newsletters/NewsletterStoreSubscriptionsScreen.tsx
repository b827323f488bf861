/*
 * Lists what one brand sends, by channel, each subscription with a switch and a way to read more.
 * The brand comes with the route; the subscriptions come from the same hook as the list of stores,
 * and the customer's profile from `useSubscription`. Both must be known before the list is drawn.
 * A switch hands its whole item to `handleUpdateSubscription`, and the details open in a bottom
 * sheet.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { SectionList } from 'react-native';
import { CommunicationChannelType } from '@/api/schema/enums';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavTitle } from '@/navigation/header/useNavHeader';
import type { ScreenParameters } from '@/navigation/routeParameters';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { Offline } from '@/ui/states/Offline';
import { RobinsonBanner } from '../doNotMail/RobinsonBanner';
import { NewsletterInfoSheet } from './NewsletterInfoSheet';
import { Subscription } from './Subscription';
import { getSections } from './subscriptionSections';
import { useNewsletterSubscriptions } from './useNewsletterSubscriptions';
import { useSubscription } from './useSubscription';

/**
 * Only these two channels have a title, so each section must belong to one of them.
 */
const TITLES = {
  [CommunicationChannelType.Email]: 'Profile.Newsletter.Subscriptions.SectionTitle.Email',
  [CommunicationChannelType.Post]: 'Profile.Newsletter.Subscriptions.SectionTitle.Post',
} as const;

/** What one of the brands sends, each with its switch. */
export function NewsletterStoreSubscriptionsScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { showBottomSheet } = useBottomSheetActions();
  const { params } = useRoute<RouteProp<Pick<ScreenParameters, 'NEWSLETTER_DETAIL_SCREEN'>>>();
  const { commerceId, store, title } = params;
  // Stands before the early returns, so the header carries the brand's name during loading and
  // after a failure too.
  useNavTitle(title);
  const { commerceList, isPending, isLoadingError, refetch } = useNewsletterSubscriptions();
  // The rest is kept together as `profile`, to tell its state from that of the list: `isPending`
  // and `isLoadingError` speak of the subscriptions, `isProfileKnown` and `hasProfileFailed` of
  // the profile.
  const { isRobinson, handleUpdateSubscription, ...profile } = useSubscription(params);

  // Failures are looked at before the waiting. A profile that failed and isn't known would
  // otherwise stay behind the indicator, with nothing to press. Each retry asks only for the part
  // that failed.
  if (isLoadingError) return <FailureState onRetry={refetch} />;
  if (profile.hasProfileFailed) return <FailureState onRetry={profile.refetchProfile} />;
  if (isPending || !profile.isProfileKnown) {
    return (
      <Offline.State>
        <ActivityIndicator />
      </Offline.State>
    );
  }

  return (
    <SectionList
      sections={getSections(commerceList, commerceId)}
      keyExtractor={({ communicationChannelId }) => communicationChannelId}
      stickySectionHeadersEnabled={false}
      ListHeaderComponent={isRobinson ? RobinsonBanner : undefined}
      renderSectionHeader={({ section }) => <SectionHeader title={t(TITLES[section.channel])} />}
      renderItem={({ item }) => (
        <Subscription
          isSubscribed={item.isSubscribed ?? false}
          shortDescription={item.shortDescription ?? ''}
          longDescription={item.longDescription ?? ''}
          onToggleSubscription={() => handleUpdateSubscription(item)}
          onShowMoreInfo={() =>
            showBottomSheet({
              component: <NewsletterInfoSheet subscription={item} store={store} />,
            })
          }
        />
      )}
      style={styles.list}
      contentContainerStyle={COLUMN}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  list: { flex: 1, backgroundColor: colors.colorNeutral000 },
}));
