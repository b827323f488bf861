/*
 * Fetches just the number of unread messages in the app's own inbox, without the messages
 * themselves. The caller decides through enabled whether it is asked for at all.
 */
import type { GetUnreadInboxMessagesCountQuery } from '@/api/schema';
import { APIError } from '@/app/cache/APIError';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { INBOX_MESSAGES_KEYS } from '../../data/inboxKeys';
import { getUnreadInboxMessagesCountDocument } from '../../operations';

/** How many messages of the app's own inbox the customer hasn't read. */
export const useUnreadMessagesCount = ({ enabled }: { enabled: boolean }) =>
  useCreateQuery({
    document: getUnreadInboxMessagesCountDocument,
    queryKey: INBOX_MESSAGES_KEYS.getUnreadInboxMessagesCount,
    enabled,
    select: selectCount,
    meta: QUIETLY,
  });

/**
 * A missing inbox counts as 0, unlike in the message list, where it counts as a failure.
 */
const selectCount = ({ getAllInboxMessages: inbox }: GetUnreadInboxMessagesCountQuery) =>
  inbox?.unreadCount ?? 0;

/**
 * Carries a tracking topic but neither a message nor withUserFeedback, in contrast to the error of
 * the message list.
 */
const QUIETLY = {
  error: new APIError({
    tracking: { topic: 'your total unread messages count is currently unavailable' },
  }),
};
