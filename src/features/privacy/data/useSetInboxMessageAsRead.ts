import { useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';
import { useCreateMutation } from '@/app/cache/useCreateMutation';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { setInboxMessageAsReadDocument } from '../operations';
import { INBOX_MESSAGES_KEYS } from './inboxKeys';
import { inboxReading } from './inboxReading';

/** Marks a message as read. Offline it waits for the network, also over a restart. */
export function useSetInboxMessageAsRead() {
  const { mutate, mutateAsync, isPending } = useCreateMutation({
    document: setInboxMessageAsReadDocument,
    mutationKey: INBOX_MESSAGES_KEYS.setInboxMessageAsRead,
    ...inboxReading(useQueryClient()),
  });
  const setInboxMessageAsRead = useCallback(
    (messageId: string) =>
      mutate({ messageId, technicalContext: { appSignature: getTechnicalContext() } }),
    [mutate],
  );
  return { setInboxMessageAsRead, mutateAsync, isUpdating: isPending };
}
