import { useQueryClient } from '@tanstack/react-query';
import { useCreateMutation } from '@/app/cache/useCreateMutation';
import { useSetUserError } from '@/app/store/useUserError';
import { Analytics } from '@/identity/analytics/analytics';
import { SHOPPINGLISTS_KEYS } from '../data/queryKeys';
import { removeListMemberDocument } from '../operations';

type Member = { listId: string; memberId: string };

export function useRemoveListMember() {
  const client = useQueryClient();
  const setUserError = useSetUserError();
  const { mutateAsync } = useCreateMutation({
    mutationKey: SHOPPINGLISTS_KEYS.removeListMember,
    document: removeListMemberDocument,
    onSettled(_data, _error, { listId }) {
      for (const queryKey of [
        SHOPPINGLISTS_KEYS.shoppinglistMembers({ listId }),
        SHOPPINGLISTS_KEYS.shoppinglists(),
        SHOPPINGLISTS_KEYS.shoppinglist({ id: listId }),
      ])
        void client.invalidateQueries({ queryKey });
    },
  });

  /** Tells whether it has worked. A failure is told to the customer, who can try again. */
  async function handleRemoveListMember(member: Member): Promise<boolean | undefined> {
    try {
      const { removeListMember } = await mutateAsync(member);
      Analytics.trackEvent({
        event_name: 'interaction',
        interaction_name: 'click: remove user from shared shopping list',
        event_details1: 'Remove',
      });
      return removeListMember?.listId === member.listId;
    } catch (error) {
      setUserError({
        error,
        tracking: {
          topic:
            'something went wrong while remove yourself from the list or stop sharing the list',
        },
        retryAction: () => void handleRemoveListMember(member),
      });
      return undefined;
    }
  }
  return { handleRemoveListMember };
}
