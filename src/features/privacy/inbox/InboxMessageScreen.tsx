import { type RouteProp, useRoute } from '@react-navigation/native';
import type { ScreenParameters } from '@/navigation/routeParameters';
import { MessageScreen } from './messages/MessageScreen';
import { PushScreen } from './pushes/PushScreen';

type MessageRoute = RouteProp<
  Pick<ScreenParameters, 'NOTIFICATION_INBOX_MESSAGE_DETAIL'>,
  'NOTIFICATION_INBOX_MESSAGE_DETAIL'
>;

/** One message, of the inbox that it was opened from. */
export function InboxMessageScreen() {
  const { params } = useRoute<MessageRoute>();
  return 'message' in params ? (
    <MessageScreen message={params.message} />
  ) : (
    <PushScreen item={params.userInboxItem} />
  );
}
