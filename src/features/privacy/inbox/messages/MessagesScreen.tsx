/*
 * Shows the app's own inbox as a pull-to-refresh list and decides what stands in its place while
 * nothing can be listed. The query yields undefined before there is an answer, null when the
 * answer holds no messages field, and an array otherwise; the screen picks between loaders, a
 * failure notice and the list on that basis. Whether the customer is a Robinson user is looked up
 * separately and only decides about the banner above the rows. Pressing a row marks the message as
 * read and then opens its detail with the whole message as a parameter.
 */
import { useNavigation } from '@react-navigation/native';
import { FlatList } from 'react-native';
import type { InboxMessageFragment } from '@/api/schema';
import { isYes } from '@/app/cache/answer';
import { isNonEmptyArray } from '@/app/helpers/lists';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { RefreshControl } from '@/ui/keyboard/RefreshControl';
import { ListContentLoaders } from '@/ui/loaders/ListContentLoader';
import { Offline } from '@/ui/states/Offline';
import { useSetInboxMessageAsRead } from '../../data/useSetInboxMessageAsRead';
import { useRobinsonUser } from '../../doNotMail/useRobinsonUser';
import { EmptyInbox, InboxFailure } from '../InboxNotice';
import { InboxRow } from '../InboxRow';
import { RobinsonUserBanner } from '../RobinsonUserBanner';
import { getTopicIcon, getTopicKey } from './messageTopics';
import { useInboxMessages } from './useInboxMessages';

/** The app's own inbox. */
export function MessagesScreen() {
  // Three values of messages matter here: null leads to the failure notice, undefined and an empty
  // array both reach the list, which then shows EmptyInbox.
  const { data: messages, isLoading, isLoadingError, refetch } = useInboxMessages();
  const robinson = useRobinsonUser();
  // An empty list means that there are no messages; none at all, that they didn't come.
  if (isLoadingError || messages === null) return <InboxFailure onRetry={refetch} />;

  // The list also waits for the Robinson answer, since the banner is its header and would
  // otherwise push down rows that are already being read.
  const content =
    isLoading || robinson.is === 'unknown' ? (
      <ListContentLoaders testID={makeTestID('notificationInboxScreenContentLoaders')} />
    ) : (
      <Messages messages={messages} isRobinsonUser={isYes(robinson)} onRefresh={refetch} />
    );
  // What is there can be read without a network.
  return isNonEmptyArray(messages) ? content : <Offline.State>{content}</Offline.State>;
}

type MessagesProps = {
  /**
   * Undefined is allowed because the query may have no data without loading or failing, as when it
   * is disabled for a customer without an account.
   */
  messages: readonly InboxMessageFragment[] | undefined;
  isRobinsonUser: boolean;
  onRefresh: () => unknown;
};

function Messages({ messages, isRobinsonUser, onRefresh }: MessagesProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const { setInboxMessageAsRead } = useSetInboxMessageAsRead();

  const open = (message: InboxMessageFragment) => {
    // A missing isRead counts as unread, just as the row shows it. The call isn't awaited, so the
    // detail opens without waiting for the server.
    if (!message.isRead) setInboxMessageAsRead(message.messageId);
    navigation.navigate('NOTIFICATION_INBOX_MESSAGE_DETAIL', {
      message,
      trackingName: `notification inbox message detail: ${message.notificationName}`,
    });
  };
  return (
    <FlatList
      data={messages}
      keyExtractor={({ messageId }) => messageId}
      renderItem={({ item }) => (
        <InboxRow
          icon={getTopicIcon(item.categoryName)}
          title={item.title ?? ''}
          titleLines={2}
          date={item.createdAt}
          isRead={item.isRead ?? false}
          topic={t(getTopicKey(item.categoryName))}
          onPress={() => open(item)}
        />
      )}
      // Large letters would leave no room for a list below it.
      ListHeaderComponent={isRobinsonUser ? RobinsonUserBanner : undefined}
      ListEmptyComponent={EmptyInbox}
      refreshControl={<RefreshControl onRefresh={onRefresh} />}
      testID={makeTestID('notificationInboxList')}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
}

/**
 * With flexGrow the content fills the list's height even with few rows, which gives EmptyInbox the
 * whole space.
 */
const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  list: { flex: 1, backgroundColor: colors.colorNeutral000 },
  content: { ...COLUMN, flexGrow: 1 },
}));
