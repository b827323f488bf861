import type { RemoveListShareMutation } from '@/api/schema';
import { defineChange } from '@/app/cache/changes/defineChange';
import { isNotFoundClientError } from '@/app/server/clientError';
import { SHOPPINGLISTS_KEYS } from '../data/queryKeys';
import { getShoppingListDocument, removeListShareDocument } from '../operations';
import { editSummary, IN_OVERVIEW, inList } from './shownLists';

type EndSharing = { listId: string; isOwner: boolean };

/** The owner has the list alone again; for a member it is gone. */
export const endSharing = defineChange<EndSharing, RemoveListShareMutation>({
  name: 'lists.endSharing',
  needsConnection: true,
  touches: ({ listId }) => [listId],
  send: ({ listId }, { request }) => request(removeListShareDocument, { listId }),
  async find({ listId }, { request }) {
    const reply = { removeListShare: { listId } };
    try {
      const { list } = await request(getShoppingListDocument, { id: listId });
      return list?.isShared ? undefined : reply;
    } catch (error) {
      // Nobody who has left finds it any more.
      if (isNotFoundClientError(error)) return reply;
      throw error;
    }
  },
  // A screen of the list that is still open finds out that it is gone.
  outdates: (ended) => [IN_OVERVIEW, inList(ended)],
  onAccepted({ listId }, _reply, client) {
    client.removeQueries({ queryKey: SHOPPINGLISTS_KEYS.shoppinglistMembers({ listId }) });
  },
})
  .showIn(inList, (answer) =>
    answer.list?.isShared
      ? { ...answer, list: { ...answer.list, isShared: false, membersCount: 0 } }
      : answer,
  )
  .showIn(IN_OVERVIEW, (overview, { listId, isOwner }) =>
    editSummary(overview, listId, (list) =>
      isOwner ? { ...list, isShared: false, membersCount: 0 } : undefined,
    ),
  );
