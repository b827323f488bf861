import type { QueryClient } from '@tanstack/react-query';
import type {
  GetInboxMessagesQuery,
  GetUnreadInboxMessagesCountQuery,
  SetInboxMessageAsReadMutationVariables as Variables,
} from '@/api/schema';
import { INBOX_MESSAGES_KEYS } from './inboxKeys';

const KEYS = [
  INBOX_MESSAGES_KEYS.getInboxMessages(),
  INBOX_MESSAGES_KEYS.getUnreadInboxMessagesCount,
] as const;

/** What happens around the mutation that marks a message as read: it shows before the server knows. */
export const inboxReading = (client: QueryClient) => ({
  async onMutate({ messageId }: Variables) {
    // An older answer that is still on its way would undo the change.
    await Promise.all(KEYS.map((queryKey) => client.cancelQueries({ queryKey })));
    showMessageAs('read', client, messageId);
  },
  onError: (_error: Error, { messageId }: Variables) => showMessageAs('unread', client, messageId),
  onSettled: () => Promise.all(KEYS.map((queryKey) => client.invalidateQueries({ queryKey }))),
});

function showMessageAs(state: 'read' | 'unread', client: QueryClient, messageId: string): void {
  const isRead = state === 'read';
  const change = isRead ? 1 : -1;
  const [list, count] = KEYS;
  client.setQueriesData<GetInboxMessagesQuery>({ queryKey: list }, (data) => {
    const inbox = data?.getAllInboxMessages;
    if (!inbox) return undefined;
    const messages = (inbox.messages ?? []).map((message) =>
      message.messageId === messageId ? { ...message, isRead } : message,
    );
    return {
      getAllInboxMessages: { ...inbox, messages, readCount: (inbox.readCount ?? 0) + change },
    };
  });
  client.setQueriesData<GetUnreadInboxMessagesCountQuery>({ queryKey: count }, (data) => {
    const inbox = data?.getAllInboxMessages;
    if (!inbox) return undefined;
    return { getAllInboxMessages: { unreadCount: (inbox.unreadCount ?? 0) - change } };
  });
}
