import { useQueryClient } from '@tanstack/react-query';
import { useSetUserError } from '@/app/store/useUserError';
import { endSharing } from '../changes/endSharing';
import { findShownList } from '../data/findShownList';

/** Ends the sharing of a list for its owner; a member leaves it. */
export function useRemoveListShare({ listId }: { listId: string }) {
  const client = useQueryClient();
  const setUserError = useSetUserError();

  /** Tells whether it has worked. A failure is told to the customer, who can try again. */
  async function handleRemoveListShare(): Promise<boolean | undefined> {
    try {
      const isOwner = findShownList(client, listId)?.isOwner ?? false;
      const reply = await endSharing({ listId, isOwner }).answer;
      return reply?.removeListShare?.listId === listId;
    } catch (error) {
      setUserError({
        error,
        tracking: {
          topic:
            'something went wrong while remove yourself from the list or stop sharing the list',
        },
        retryAction: () => void handleRemoveListShare(),
      });
      return undefined;
    }
  }
  return { handleRemoveListShare };
}
