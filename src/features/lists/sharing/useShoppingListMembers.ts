/*
 * Asks for the owner and members of a list and adds what screens derive from them: the order, the
 * count and whether the customer is the owner.
 */
import { useMemo } from 'react';
import { getAnswerState } from '@/app/cache/getAnswerState';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { usePlatformId } from '@/identity/session/authAccessors';
import { SHOPPINGLISTS_KEYS } from '../data/queryKeys';
import { getListShareDocument } from '../operations';

/**
 * The query stays off unless the caller sets enabled, since it defaults to false.
 */
type Options = { listId?: string; enabled?: boolean };

/** Who shares a list, the customer first. */
export function useShoppingListMembers({ listId, enabled = false }: Options) {
  const currentUserID = usePlatformId();
  const query = useCreateQuery({
    document: getListShareDocument,
    queryKey: SHOPPINGLISTS_KEYS.shoppinglistMembers,
    variables: listId ? { listId } : { is: 'none' },
    enabled,
    // Somebody may have joined since.
    staleTime: 0,
  });
  const { owner, members } = query.data?.listShare ?? {};
  // Two filter passes keep the received order within both groups: for customer c, [a, c, b]
  // becomes [c, a, b]. Missing members stay undefined rather than becoming an empty list.
  const ordered = useMemo(() => {
    const isSelf = ({ id }: { id: string }) => id === currentUserID;
    return members && [...members.filter(isSelf), ...members.filter((each) => !isSelf(each))];
  }, [members, currentUserID]);
  // The check for undefined matters: without it a missing owner and a missing customer id would
  // count as equal.
  return {
    owner,
    members: ordered,
    isOwner: owner !== undefined && owner?.id === currentUserID,
    currentUserID,
    listMembersCount: ordered?.length ?? 0,
    ...getAnswerState(query),
  };
}
