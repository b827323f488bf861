import { getTechnicalContext } from '@/app/server/technicalContext';
import { readInboxMessage } from './inboxReading';

const setInboxMessageAsRead = (messageId: string) =>
  readInboxMessage({ messageId, technicalContext: { appSignature: getTechnicalContext() } });

/** Marks a message as read. Offline it waits for the network, also over a restart. */
export const useSetInboxMessageAsRead = () => ({ setInboxMessageAsRead });
