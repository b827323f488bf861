import type { GetInboxMessagesQuery, GetUnreadInboxMessagesCountQuery } from '@/api/schema';
import { createQueryKey } from '@/app/cache/queryKeys';

export const INBOX_MESSAGES_KEYS = {
  /** Without variables: the beginning of the keys of all message lists. */
  getInboxMessages: (variables?: { includeMessageBody: boolean }) =>
    createQueryKey<GetInboxMessagesQuery>({
      name: 'getInboxMessages',
      languageAware: true,
      variables,
    }),
  getUnreadInboxMessagesCount: createQueryKey<GetUnreadInboxMessagesCountQuery>({
    name: 'getUnreadInboxMessagesCount',
    languageAware: true,
  }),
};
