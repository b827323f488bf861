/*
 * Checks two things about the push inbox: which messages the selectors let through, and that a
 * removal shows at once and is undone when the server refuses. The first test calls the selectors
 * on a fixture; the second puts the same fixture into the app's query client and runs the real
 * change against it, with only the sending replaced.
 */
import { onlineManager } from '@tanstack/react-query';
import { openChangesOf, sendChangesWith } from '@/app/cache/changes/wiring';
import { UNSAFE_QUERY_CLIENT_REF as client } from '@/app/cache/queryClient';
import type { SendOperation } from '@/app/cache/useRequest';
import { removePush } from './removePush';
import { selectItems, selectUnreadCount, USER_INBOX_KEYS } from './userInbox';

jest.mock('@/platform/secureStore', () => ({ readSecret: () => 'k'.repeat(32) }));

/**
 * Only the fields that the selectors read are filled in; the cast lets such a stub pass as a full
 * node.
 */
const message = (id: string, kind: string, opened = false) =>
  ({ _id: id, type: `re.notifica.notification.${kind}`, opened }) as never;
/**
 * The server's unreadCount of 9 differs on purpose from what the rows add up to, so a selector
 * that used it would fail the test.
 */
const page = (...nodes: never[]) => ({
  notificareUserInbox: { unreadCount: 9, nodes, pageInfo: { page: 1, size: 25, total: 30 } },
});
/**
 * Message b has a kind that the app can't show, c has been opened, and d is unread but on the
 * second page. That leaves a as the only one to count.
 */
const inbox = {
  pages: [
    page(message('a', 'WebView'), message('b', 'Store'), message('c', 'URLScheme', true)),
    page(message('d', 'URLScheme')),
  ],
  pageParams: [undefined, { page: 2 }],
};

test('what the app cannot show is neither listed nor counted, and only the newest count', () => {
  expect(selectItems(inbox).map(({ id }) => id)).toEqual(['a', 'c', 'd']);
  expect(selectUnreadCount(inbox)).toBe(1);
});

/**
 * Reads the cache through the list's own selector. The entry must have been set before, as the
 * assertion skips the check.
 */
const shown = () => selectItems(client.getQueryData(USER_INBOX_KEYS.userInbox)!);

test('a message that is thrown away goes at once, and comes back when the server refuses', async () => {
  onlineManager.setOnline(true);
  openChangesOf('somebody');
  // The refusal comes with status 200 and an error in the body, the way GraphQL servers report
  // one, and not as a failed connection.
  const refusal = { response: { status: 200, errors: [{ extensions: { code: 'NOT_FOUND' } }] } };
  sendChangesWith(jest.fn().mockRejectedValue(refusal) as SendOperation);
  client.setQueryData(USER_INBOX_KEYS.userInbox, inbox);

  const { answer } = removePush({ itemId: 'a', title: 'A' });
  // Checked before anything is awaited, which proves that the message goes without waiting for the
  // answer.
  expect(shown().map(({ id }) => id)).toEqual(['c', 'd']);
  await expect(answer).rejects.toBeTruthy();
  expect(shown().map(({ id }) => id)).toEqual(['a', 'c', 'd']);
});
