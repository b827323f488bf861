import { createQueryKey } from '@/app/cache/queryKeys';

export const INBOX_MESSAGES_KEYS = {
  /** Without variables: the beginning of the keys of all message lists. */
  getInboxMessages: (variables?: { includeMessageBody: boolean }) =>
    createQueryKey({ name: 'getInboxMessages', languageAware: true, variables }),
  getUnreadInboxMessagesCount: createQueryKey({
    name: 'getUnreadInboxMessagesCount',
    languageAware: true,
  }),
  setInboxMessageAsRead: createQueryKey({ name: 'setInboxMessageAsRead' }),
};
