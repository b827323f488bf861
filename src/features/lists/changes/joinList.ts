import type { AcceptListShareUrlMutation } from '@/api/schema';
import { defineSave } from '@/app/cache/defineSave';
import { ListSubTypeV2 } from '@/api/schema/enums';
import { SHOPPINGLISTS_KEYS } from '../data/queryKeys';
import { acceptListShareUrlDocument } from '../operations';
import { IN_OVERVIEW, type Overview, putOnTop } from './shownLists';

/** Codes of the invitations that are open. Whoever has closed one while its answer was lost must not join later. */
export const openInvitations = new Set<string>();

/** Takes part in somebody's list. That of the main brand takes the place of one's own. */
export const joinList = defineSave<{ code: string }, AcceptListShareUrlMutation>({
  name: 'lists.joinList',
  send: ({ code }, { request }) => request(acceptListShareUrlDocument, { code }),
  // Whoever takes part already is only told which list it is, so asking again is a way to look.
  find: async ({ code }, { request }) =>
    openInvitations.has(code) ? request(acceptListShareUrlDocument, { code }) : undefined,
  outdates: () => [IN_OVERVIEW],
  onAccepted(_invitation, reply, client) {
    const id = reply?.acceptListShare?.list?.id;
    // An earlier visit may have ended with the news that the list is gone.
    if (id) client.removeQueries({ queryKey: SHOPPINGLISTS_KEYS.shoppinglist({ id }) });
  },
}).showIn(IN_OVERVIEW, (overview: Overview, _invitation, reply) => {
  const joined = reply?.acceptListShare?.list;
  if (!joined) return overview;
  const isReplaced = ({ subType }: typeof joined) =>
    subType === ListSubTypeV2.Dkm && joined.subType === ListSubTypeV2.Dkm;
  return putOnTop(overview, joined, isReplaced);
});
