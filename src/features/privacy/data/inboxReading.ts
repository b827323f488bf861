import type { SetInboxMessageAsReadMutationVariables as Variables } from '@/api/schema';
import { defineChange } from '@/app/cache/changes/defineChange';
import { setInboxMessageAsReadDocument } from '../operations';
import { INBOX_MESSAGES_KEYS } from './inboxKeys';

/** Marks a message as read. */
export const readInboxMessage = defineChange({
  name: 'readInboxMessage',
  send: (variables: Variables, { request }) => request(setInboxMessageAsReadDocument, variables),
  touches: ({ messageId }) => [messageId],
  // Nobody misses it.
  explain: () => null,
})
  .showIn(INBOX_MESSAGES_KEYS.getInboxMessages(), (data, { messageId }) => {
    const { getAllInboxMessages: inbox } = data;
    const isUnread = inbox?.messages?.some((each) => each?.messageId === messageId && !each.isRead);
    if (!inbox || !isUnread) return data;
    const messages = inbox.messages!.map((message) =>
      message?.messageId === messageId ? { ...message, isRead: true } : message,
    );
    return { getAllInboxMessages: { ...inbox, messages, readCount: (inbox.readCount ?? 0) + 1 } };
  })
  .showIn(
    INBOX_MESSAGES_KEYS.getUnreadInboxMessagesCount,
    (data) => {
      const { unreadCount } = data.getAllInboxMessages ?? {};
      return unreadCount ? { getAllInboxMessages: { unreadCount: unreadCount - 1 } } : data;
    },
    { addsUp: true },
  );
