import type { QueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { registerOfflineMutation } from '@/app/cache/offlineMutations';
import { useRequest } from '@/app/cache/useRequest';
import { setInboxMessageAsReadDocument } from '../operations';
import { INBOX_MESSAGES_KEYS } from './inboxKeys';
import { inboxReading } from './inboxReading';

/** Messages read offline. What they show is kept with them, so that a refusal after a restart undoes it too. */
export function useInboxMessagesPersistedMutations(client: QueryClient): void {
  const request = useRequest(setInboxMessageAsReadDocument);
  useEffect(
    () =>
      registerOfflineMutation(
        client,
        INBOX_MESSAGES_KEYS.setInboxMessageAsRead,
        request,
        inboxReading(client),
      ),
    [client, request],
  );
}
