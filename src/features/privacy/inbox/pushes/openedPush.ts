import { queryOptions, useQuery, useQueryClient } from '@tanstack/react-query';
import { APIError } from '@/app/cache/APIError';
import { useOneAtATime } from '@/app/helpers/useOneAtATime';
import { openUrl } from '@/app/links/openUrl';
import { useSetUserError } from '@/app/store/useUserError';
import { linkTo } from '@/navigation/links/linkTo';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { push } from '@/platform/push';
import { USER_INBOX_KEYS, type UserInboxItem } from './userInbox';

const QUIETLY = { error: new APIError() };

const openedPush = ({ id, notification }: UserInboxItem) =>
  queryOptions({
    queryKey: USER_INBOX_KEYS.userInboxItem(id),
    async queryFn({ client }) {
      const opened = await push.openInboxItem(notification ?? '');
      // From now on it counts as read.
      void client.invalidateQueries({ queryKey: USER_INBOX_KEYS.userInbox });
      return opened;
    },
    meta: QUIETLY,
  });

/** A push message with its content. */
export const useOpenedPush = (item: UserInboxItem) => useQuery(openedPush(item));

/** For messages that are only the way to something else. */
export function useFollowPush() {
  const client = useQueryClient();
  const setUserError = useSetUserError();
  const showOutcome = useShowOutcome();
  return useOneAtATime(async (item: UserInboxItem) => {
    try {
      // Without a network the customer is told so at once.
      const { content } = await client.fetchQuery({ ...openedPush(item), networkMode: 'always' });
      if (content) showOutcome(() => void openUrl(content, { linkTo }));
    } catch (error) {
      setUserError({ error });
    }
  });
}
