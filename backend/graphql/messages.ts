/*
 * Resolvers for two separate inboxes: the messages, and the push messages with the fields of
 * Notificare. Neither answer is stored as such; it is put together per request from an inbox and
 * what is known of the customer. For messages, readMessages keeps only the ids that were read, and
 * isRead follows from it. Push messages bring their own isOpened.
 */
import { daysAgo } from '../world/localTime.ts';
import { inboxOf, readMessages } from '../world/messages.ts';
import { nameCopy, pushes, pushInboxOf } from '../world/pushMessages.ts';
import { registered, say, signedIn, type Context } from './context.ts';
import { paged } from './paging.ts';
import { notFound } from './refusal.ts';

export const messageResolvers = {
  getAllInboxMessages: (
    { includeMessageBody, sortOrder }: { includeMessageBody?: boolean; sortOrder?: 'ASC' | 'DESC' },
    context: Context,
  ) => {
    const { sub } = registered(context);
    const seen = readMessages.get(sub);
    const messages = inboxOf(sub).map(({ id, category, name, title, body, age }) => ({
      messageId: id,
      isRead: seen.includes(id),
      categoryName: category,
      notificationName: name,
      title: say(title, context),
      body: includeMessageBody ? say(body, context) : null,
      createdAt: daysAgo(age),
    }));
    // Both counts cover the whole inbox and add up to its length.
    return {
      readCount: messages.filter(({ isRead }) => isRead).length,
      unreadCount: messages.filter(({ isRead }) => !isRead).length,
      infoText: null,
      messages: sortOrder === 'ASC' ? messages.toReversed() : messages,
    };
  },
  setInboxMessageAsRead: ({ messageId }: { messageId: string }, context: Context) => {
    const { sub } = registered(context);
    // Keeps ids that aren't in this customer's inbox out of the stored ones.
    if (!inboxOf(sub).some(({ id }) => id === messageId)) notFound('message');
    // The set keeps an id from being stored twice when a message is read again.
    readMessages.set(sub, [...new Set([...readMessages.get(sub), messageId])]);
    return true;
  },
  setAllInboxMessagesAsRead: (_: object, context: Context) => {
    const { sub } = registered(context);
    // Replaces the stored ids by those now in the inbox, rather than adding to them.
    readMessages.set(
      sub,
      inboxOf(sub).map(({ id }) => id),
    );
    return true;
  },

  notificareUserInbox: (page: { limit?: number; page?: number }, context: Context) => {
    const { sub } = signedIn(context);
    const kept = pushInboxOf(sub);
    // Counted before paging, so it is the number for the whole inbox and not for the page asked
    // for.
    return {
      unreadCount: kept.filter(({ isOpened }) => !isOpened).length,
      ...paged(kept, page, (push) => ({
        _id: push.id,
        notification: nameCopy(push.id, sub, context.language),
        type: push.type,
        title: say(push.title, context),
        subtitle: null,
        subject: null,
        message: say(push.message, context),
        opened: push.isOpened,
        visible: true,
        time: push.time,
        expires: null,
        attachment: null,
        extra: {
          type: push.topic,
          ctaTitle: push.button && say(push.button, context),
          ctaDeepLink: push.link,
        },
      })),
    };
  },
  notificareDeleteUserInboxItem: ({ itemId }: { itemId: string }, context: Context) => {
    // Only the id is noted as deleted. It isn't looked up first, so the answer is the same for an
    // id that was deleted before.
    pushes.change(signedIn(context).sub, ({ deleted }) => deleted.push(itemId));
    return { message: 'deleted' };
  },
};
