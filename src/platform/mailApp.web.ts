import { openSystemLink } from './systemLinks';

/** A browser can't show an inbox, so the mail app opens with an empty letter. */
export const openInbox = (): Promise<void> => openSystemLink('mailto:');
