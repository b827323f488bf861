import { openInbox } from '@/platform/mailApp';

/** Brings the customer to the message that we have just sent. Nothing happens where there is no mail app. */
export const openMailApp = (): Promise<void> => openInbox().catch(() => {});
