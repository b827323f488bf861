import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useUnreadMessagesCount } from '../messages/useUnreadMessagesCount';
import { selectUnreadCount, useUserInbox } from '../pushes/userInbox';

/** How much is unread in the inbox that the bell opens. The other one isn't asked. */
export function useUnreadNotifications(enabled: boolean) {
  const hasPushInbox = useFeatureFlag('notificare');
  const messages = useUnreadMessagesCount({ enabled: enabled && !hasPushInbox });
  const pushes = useUserInbox(selectUnreadCount, { enabled: enabled && hasPushInbox });
  const { data: unreadCount = 0, refetch } = hasPushInbox ? pushes : messages;
  return { unreadCount, refetch };
}
