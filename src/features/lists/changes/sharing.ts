import type { CreateListShareUrlMutation } from '@/api/schema';
import { defineSave } from '@/app/cache/defineSave';
import { isNotFoundClientError } from '@/app/server/clientError';
import { SHOPPINGLISTS_KEYS } from '../data/queryKeys';
import {
  createListShareURLDocument,
  getListShareDocument,
  removeListMemberDocument,
} from '../operations';
import { IN_OVERVIEW, inList } from './shownLists';

/** A new invitation to a list. From then on the list counts as shared. */
export const createInvitation = defineSave<{ listId: string }, CreateListShareUrlMutation>({
  name: 'lists.createInvitation',
  send: (list, { request }) => request(createListShareURLDocument, list),
  find: 'sendAgain',
  outdates: (list) => [IN_OVERVIEW, inList(list)],
}).showIn(inList, (answer) =>
  answer.list && !answer.list.isShared
    ? { ...answer, list: { ...answer.list, isShared: true } }
    : answer,
);

type Member = { listId: string; memberId: string };

const membersOf = ({ listId }: Member) => SHOPPINGLISTS_KEYS.shoppinglistMembers({ listId });

/** Takes the list from somebody. */
export const removeMember = defineSave<Member, unknown>({
  name: 'lists.removeMember',
  send: (member, { request }) => request(removeListMemberDocument, member),
  // They have left by themselves.
  judge: (error) => (isNotFoundClientError(error) ? 'accepted' : undefined),
  async find({ listId, memberId }, { request }) {
    const { listShare } = await request(getListShareDocument, { listId });
    return listShare?.members?.some(({ id }) => id === memberId) ? undefined : {};
  },
  outdates: (member) => [membersOf(member), IN_OVERVIEW, inList(member)],
}).showIn(membersOf, (answer, { memberId }) => {
  const { members } = answer.listShare ?? {};
  if (!members?.some(({ id }) => id === memberId)) return answer;
  const others = members.filter(({ id }) => id !== memberId);
  return { listShare: { ...answer.listShare!, members: others } };
});
