/*
 * Resolvers for sharing a list: making an invitation, looking at it, accepting it, and ending the
 * sharing. An invitation is a code stored on the list itself. createListShareURL puts it there,
 * findSharedList leads from the code back to the list, and removeListShare by the owner clears it
 * together with the members.
 */
import { randomInt } from 'node:crypto';
import { findCustomer } from '../world/customers.ts';
import { leaderName } from '../world/listSeeds.ts';
import {
  deleteList,
  findList,
  findSharedList,
  keepList,
  leaveList,
  listsOf,
} from '../world/lists.ts';
import { signedIn, type Context } from './context.ts';
import { changeList, ownList } from './listAccess.ts';
import { answerList } from './listAnswer.ts';
import { forbidden, notFound, unprocessable } from './refusal.ts';

export const listSharingResolvers = {
  listShare: ({ listId }: { listId: string }, context: Context) => {
    const { owner, members } = ownList(listId, context);
    return { listId, owner: answerMember(owner), members: members.map(answerMember) };
  },
  listSharePreview: ({ code }: { code: string }) => {
    const { members } = findSharedList(code) ?? notFound('invitation');
    return { isParticipantLimitReached: members.length >= MOST_MEMBERS };
  },
  createListShareURL: ({ listId }: { listId: string }, context: Context) => {
    // Those who were invited before can still join.
    const { subType, shareCode } = changeList(
      listId,
      context,
      (list) => (list.shareCode ??= createCode()),
    );
    // Only a dkm list gets its own path; the other subtypes share one.
    return {
      url: `${context.appOrigin ?? context.origin}/sharedlist/${subType === 'dkm' ? 'dkm' : 'yelto'}?code=${shareCode}`,
    };
  },
  acceptListShare: ({ code }: { code: string }, context: Context) => {
    const { sub } = signedIn(context);
    const list = findSharedList(code) ?? notFound('invitation');
    // The owner and those who are members already skip all of this and just get the list, so
    // accepting twice does no harm.
    if (list.owner !== sub && !list.members.includes(sub)) {
      // With 23 members one more can join; with 24 the next is refused. The check comes before any
      // deletion, so a refused customer keeps their own list.
      if (list.members.length >= MOST_MEMBERS) {
        unprocessable('limit-reached', 'The list has its most members.');
      }
      // Joining a dkm list replaces the customer's own. Lists of that kind which others own and
      // share with them stay.
      if (list.subType === 'dkm') {
        const mine = listsOf(sub).filter(
          ({ subType, owner }) => subType === 'dkm' && owner === sub,
        );
        mine.forEach(deleteList);
      }
      keepList({ ...list, members: [...list.members, sub] });
    }
    // Read again, because keepList was given a new object and the list at hand still has the old
    // members.
    return { list: answerList(findList(list.id)!, context) };
  },
  // For the owner this ends the sharing for everybody and drops the code, so a later invitation
  // gets a new one. For a member it only means leaving.
  removeListShare: ({ listId }: { listId: string }, context: Context) => {
    const { sub } = signedIn(context);
    const list = ownList(listId, context);
    if (list.owner === sub) keepList({ ...list, members: [], shareCode: null });
    else leaveList(list, sub);
    return { listId };
  },
  removeListMember: (
    { listId, memberId }: { listId: string; memberId: string },
    context: Context,
  ) => {
    // ownList comes first, so a stranger hears that there is no such list, and only a member is
    // told that they aren't the owner.
    const list = ownList(listId, context);
    if (list.owner !== signedIn(context).sub) {
      forbidden('not-owner', 'Only the owner removes members.');
    }
    leaveList(list, memberId);
    return { listId, memberId };
  },
};

/**
 * The owner isn't counted.
 */
const MOST_MEMBERS = 24;

/**
 * I, O, 0 and 1 are absent, as they are easily mistaken for each other. That leaves 32 characters,
 * and randomInt picks an index from 0 to 31.
 */
const LETTERS = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789';
const createCode = () =>
  Array.from({ length: 12 }, () => LETTERS[randomInt(LETTERS.length)]).join('');

/**
 * Looks among the customers first, then among the leader names; the name is empty if neither knows
 * the id.
 */
function answerMember(sub: string) {
  return { id: sub, name: findCustomer(sub)?.name ?? leaderName(sub) ?? '' };
}
