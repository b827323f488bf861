/*
 * Lists the push messages page by page, with the unread count and, for Robinson users, a banner
 * above them. The screen owns the query and its refreshes and hands plain values and callbacks to
 * the list below. Refreshing on focus is silent, while pulling down reports a failure, and
 * reaching the end loads the next page. Pressing a message either follows its link directly or
 * opens the detail screen, depending on its type.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { FlatList } from 'react-native';
import { EMPTY_ARRAY } from '@/app/helpers/lists';
import { useSetUserError } from '@/app/store/useUserError';
import { isYes } from '@/app/cache/answer';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useScreenFocusEvent } from '@/navigation/focus/useScreenEvents';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { RefreshControl } from '@/ui/keyboard/RefreshControl';
import { ListItem } from '@/ui/lists/ListItem';
import { NextPageFooter } from '@/ui/lists/NextPageFooter';
import { ListContentLoaders } from '@/ui/loaders/ListContentLoader';
import { Offline } from '@/ui/states/Offline';
import { useRobinsonUser } from '../../doNotMail/useRobinsonUser';
import { EmptyInbox, InboxFailure } from '../InboxNotice';
import { RobinsonUserBanner } from '../RobinsonUserBanner';
import { useFollowPush } from './openedPush';
import { PushRow } from './PushRow';
import {
  isWebAddress,
  selectItems,
  selectUnreadCount,
  type UserInboxItem,
  useUserInbox,
} from './userInbox';

/** The inbox that the push service keeps. */
export function PushesScreen() {
  const { t } = useTranslation();
  const setUserError = useSetUserError();
  // The shared empty array keeps items the same object between renders while there is no data.
  const { data: items = EMPTY_ARRAY, ...inbox } = useUserInbox(selectItems);
  const robinson = useRobinsonUser();
  // With cancelRefetch off, a fetch that is already running is joined and not started over, so
  // coming back to the screen doesn't throw away work in progress.
  const refresh = () => inbox.refetch({ cancelRefetch: false });
  useScreenFocusEvent(() => void refresh());
  /** For who asks for it and would take the old messages for the newest. */
  const refreshAloud = async () => {
    // A refetch resolves with the failed result and doesn't throw by default, which is why isError
    // is checked here and there is no catch.
    const { isError, error } = await inbox.refetch();
    if (isError) {
      setUserError({ error, message: t('errors:Profile.NotificationInbox.Overview.LoadFailed') });
    }
  };

  // This holds only when the first load failed. If a later refresh fails, the messages already
  // there stay listed.
  if (inbox.isLoadingError) return <InboxFailure onRetry={inbox.refetch} />;
  // Waiting for the Robinson answer as well keeps the banner from moving the rows once they are
  // shown.
  if (inbox.isPending || robinson.is === 'unknown') {
    return (
      <Offline.State>
        <ListContentLoaders
          loaders={5}
          testID={makeTestID('notificationInboxScreenContentLoaders')}
        />
      </Offline.State>
    );
  }
  return (
    <Pushes
      items={items}
      isRobinsonUser={isYes(robinson)}
      isFetchingNextPage={inbox.isFetchingNextPage}
      isNextPageError={inbox.isFetchNextPageError}
      fetchNextPage={() => {
        // A FlatList can report its end while it is empty, and more than once, hence the checks
        // for rows and for a page already on its way. With cancelRefetch off, asking for a page
        // doesn't break off a refresh that is running.
        if (inbox.hasNextPage && !inbox.isFetchingNextPage && items.length > 0)
          void inbox.fetchNextPage({ cancelRefetch: false });
      }}
      onRefresh={refreshAloud}
    />
  );
}

/**
 * Reads the same cache entry as the list with a selector of its own, so it needs no props. The
 * number covers the first page only: 3 unread there and 5 on the second page show as 3.
 */
function UnreadCount() {
  const { t } = useTranslation();
  const { data: count = 0 } = useUserInbox(selectUnreadCount);
  return (
    <ListItem bottomDivider>
      <ListItem.Content>
        <ListItem.Title>{t('Profile.NotificationInbox.Overview.Unread', { count })}</ListItem.Title>
      </ListItem.Content>
    </ListItem>
  );
}

type PushesProps = {
  items: readonly UserInboxItem[];
  isRobinsonUser: boolean;
  isFetchingNextPage: boolean;
  /**
   * Stops loading at the end of the list until the customer retries from the footer.
   */
  isNextPageError: boolean;
  fetchNextPage: () => void;
  onRefresh: () => unknown;
};

function Pushes({ items, isRobinsonUser, onRefresh, fetchNextPage, ...next }: PushesProps) {
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const follow = useFollowPush();
  // Stays the same function as long as follow and navigation do, which lets the memoised rows skip
  // rendering when the list does.
  const open = useCallback(
    (item: UserInboxItem) => {
      // Returning the promise matters: the row awaits it to show that it is opening. These
      // messages must not reach the detail screen, which shows nothing for types other than pages.
      if (isWebAddress(item)) return follow(item);
      navigation.navigate('NOTIFICATION_INBOX_MESSAGE_DETAIL', { userInboxItem: item });
    },
    [follow, navigation],
  );
  return (
    <FlatList
      data={items}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <PushRow item={item} onPress={open} />}
      onEndReached={() => {
        // Without this check a failed page would be requested again each time the end comes into
        // view. The footer's retry calls fetchNextPage directly and so gets past it.
        if (!next.isNextPageError) fetchNextPage();
      }}
      // Large letters would leave no room for a list below them.
      ListHeaderComponent={
        <>
          {isRobinsonUser && <RobinsonUserBanner />}
          <UnreadCount />
        </>
      }
      ListEmptyComponent={EmptyInbox}
      ListFooterComponent={
        <NextPageFooter
          isFetching={next.isFetchingNextPage}
          hasFailed={next.isNextPageError}
          onRetry={fetchNextPage}
        />
      }
      refreshControl={<RefreshControl onRefresh={onRefresh} />}
      testID={makeTestID('notificationInboxList')}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
}

/**
 * With flexGrow the content fills the height, so EmptyInbox has room below the header.
 */
const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  list: { flex: 1, backgroundColor: colors.colorNeutral000 },
  content: { ...COLUMN, flexGrow: 1 },
}));
