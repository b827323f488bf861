/*
 * Fetches the messages of the app's own inbox, reduces the answer to a plain list and attaches the
 * error that customers see when loading fails. The query stays disabled until the customer is
 * registered.
 */
import { useMemo } from 'react';
import type { GetInboxMessagesQuery } from '@/api/schema';
import { APIError } from '@/app/cache/APIError';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { isNotNullish } from '@/app/helpers/values';
import { useTranslation } from '@/i18n/useTranslation';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { INBOX_MESSAGES_KEYS } from '../../data/inboxKeys';
import { getInboxMessagesDocument } from '../../operations';

/** The app's own messages, in the order of the server. Without an account there are none. */
export function useInboxMessages() {
  const { t } = useTranslation();
  const message = t('errors:Profile.NotificationInbox.Overview.LoadFailed');
  // The error object is rebuilt only when the translated message changes, so meta stays the same
  // from render to render.
  const meta = useMemo(
    () => ({ error: new APIError({ withUserFeedback: true, message, tracking }) }),
    [message],
  );
  return useCreateQuery({
    document: getInboxMessagesDocument,
    queryKey: INBOX_MESSAGES_KEYS.getInboxMessages(VARIABLES),
    variables: VARIABLES,
    enabled: useIsUserRegistered(),
    select: selectMessages,
    meta,
  });
}

/**
 * Used both for the key and for the request; the two must match, or the cache would hold an answer
 * under the wrong variables.
 */
const VARIABLES = { includeMessageBody: true };
const tracking = { topic: 'something went wrong when loading your notification inbox' };

/**
 * Null entries are dropped. A missing inbox or list becomes null, not an empty array, because the
 * screen tells failure from emptiness by it.
 */
const selectMessages = ({ getAllInboxMessages: inbox }: GetInboxMessagesQuery) =>
  inbox?.messages?.filter(isNotNullish) ?? null;
