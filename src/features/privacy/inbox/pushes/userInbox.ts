/*
 * Holds the query for the push inbox together with the selectors that turn its raw pages into what
 * the screens show. The cache keeps the pages as the server sent them, and filtering happens on
 * reading, so the list and the count can each select from one entry. Changes to the cache, such as
 * a removal, therefore work on raw nodes with _id, while the screens see items with id.
 */
import type { InfiniteData } from '@tanstack/react-query';
import type { GetUserInboxQuery, GetUserInboxQueryVariables } from '@/api/schema';
import { APIError } from '@/app/cache/APIError';
import { getNextPageParam } from '@/app/cache/getNextPageParam';
import { createQueryKey } from '@/app/cache/queryKeys';
import { useCreateInfiniteQuery } from '@/app/cache/useCreateInfiniteQuery';
import { DEFAULT_PAGE_SIZE } from '@/app/configuration/appConstants';
import type { OpenedInboxItem } from '@/platform/push';
import { getUserInboxDocument } from '../../operations';

type Inbox = NonNullable<GetUserInboxQuery['notificareUserInbox']>;
/**
 * The shape kept in the cache, before any selector has run.
 */
type Pages = InfiniteData<GetUserInboxQuery>;

/** A push message that the service keeps for the customer. */
export type UserInboxItem = { id: string } & Omit<Inbox['nodes'][number], '_id'>;

/**
 * The key of the list is shared by the query, the removal and the invalidation after opening; a
 * different key in one of them would leave the list out of date.
 */
export const USER_INBOX_KEYS = {
  userInbox: createQueryKey<Pages>({ name: 'userInbox' }),
  userInboxItem: (itemId: string) =>
    createQueryKey<OpenedInboxItem>({ name: 'userInboxItem', variables: { itemId } }),
};

/**
 * Such a message has an address as its content and is followed directly, without a detail screen.
 */
export const isWebAddress = ({ type }: { type: string | null }) =>
  type === 're.notifica.notification.URLScheme';
/**
 * Such a message has HTML as its content and is shown on the detail screen.
 */
export const isPage = ({ type }: { type: string | null }) =>
  type === 're.notifica.notification.WebView';

/** The service keeps other kinds as well, which the app can't show. */
const selectShown = (answer: GetUserInboxQuery | undefined): UserInboxItem[] =>
  answer?.notificareUserInbox?.nodes
    .filter((item) => isPage(item) || isWebAddress(item))
    .map(({ _id: id, ...item }) => ({ id, ...item })) ?? [];

/**
 * Keeps the order of the pages and of the messages in them. A page without an inbox adds nothing.
 */
export const selectItems = ({ pages }: Pages): UserInboxItem[] => pages.flatMap(selectShown);

/** Of the newest messages only. */
export const selectUnreadCount = ({ pages }: Pages): number =>
  selectShown(pages[0]).filter(({ opened }) => !opened).length;

/** The push messages of the customer, 25 at a time. The list and the bell read the same entry of the cache. */
export function useUserInbox<Selected>(
  select: (pages: Pages) => Selected,
  { enabled }: { enabled?: boolean } = {},
) {
  // The selector decides what the caller gets, and differing selectors don't lead to separate
  // entries, since the key doesn't depend on them.
  return useCreateInfiniteQuery<
    GetUserInboxQuery,
    GetUserInboxQueryVariables,
    Selected,
    { page: number } | undefined
  >({
    document: getUserInboxDocument,
    queryKey: USER_INBOX_KEYS.userInbox,
    variables: FIRST_PAGE,
    enabled,
    initialPageParam: undefined,
    getNextPageParam({ notificareUserInbox: inbox }) {
      // Paging goes by the server's total and page number, not by the rows shown, because the
      // filter may have hidden some: a page of 25 with 4 hidden lists 21 but is still a full page.
      // If there is no next page, the empty result is passed on and loading ends there.
      const next = getNextPageParam(inbox?.pageInfo.total, DEFAULT_PAGE_SIZE, inbox?.pageInfo.page);
      return next && { page: next.page };
    },
    meta: QUIETLY,
    select,
  });
}

const FIRST_PAGE = { limit: DEFAULT_PAGE_SIZE };
/**
 * No message for the customer is set here; the screen reports a failed refresh itself when it was
 * asked for.
 */
const QUIETLY = { error: new APIError() };
