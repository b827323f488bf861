/*
 * Defines the removal of a push message as a change that is shown in the cached inbox before the
 * server has answered. The request needs only the id; the title serves to describe the change. The
 * function given to showIn computes the inbox without the message and leaves the cached object
 * untouched.
 */
import type { InfiniteData } from '@tanstack/react-query';
import type { GetUserInboxQuery } from '@/api/schema';
import { defineChange } from '@/app/cache/changes/defineChange';
import { deleteUserInboxItemDocument } from '../../operations';
import { USER_INBOX_KEYS } from './userInbox';

type RemovePush = { itemId: string; title: string };

/** Throws a push message away. */
export const removePush = defineChange<RemovePush>({
  name: 'privacy.removePush',
  isRemoval: true,
  touches: ({ itemId }) => [itemId],
  describe: ({ title }) => title,
  topic: () => 'something went wrong deleting user inbox item',
  send: ({ itemId }, { request }) => request(deleteUserInboxItemDocument, { itemId }),
}).showIn(
  USER_INBOX_KEYS.userInbox,
  (inbox: InfiniteData<GetUserInboxQuery>, { itemId }) => {
    // If no page holds the message, the same object is returned, so nothing looks changed.
    const isGone = inbox.pages.every(({ notificareUserInbox: page }) =>
      page?.nodes.every(({ _id }) => _id !== itemId),
    );
    if (isGone) return inbox;
    // Removing a from the pages [a, b] and [c] gives [b] and [c]: messages don't move between
    // pages, and pageParams, pageInfo and unreadCount stay as they were.
    return {
      ...inbox,
      pages: inbox.pages.map(({ notificareUserInbox: page }) => ({
        notificareUserInbox: page && {
          ...page,
          nodes: page.nodes.filter(({ _id }) => _id !== itemId),
        },
      })),
    };
  },
  // The pages that follow begin one message later.
  { hasCounts: true },
);
