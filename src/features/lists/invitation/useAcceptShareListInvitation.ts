import { useQueryClient } from '@tanstack/react-query';
import { useCreateMutation } from '@/app/cache/useCreateMutation';
import { useSetUserError } from '@/app/store/useUserError';
import { SHOPPINGLISTS_KEYS } from '../data/queryKeys';
import { acceptListShareUrlDocument } from '../operations';

/** Joins a list by the code of its invitation. */
export function useAcceptShareListInvitation({
  onSuccess,
}: {
  onSuccess: (listId: string) => void;
}) {
  const client = useQueryClient();
  const setUserError = useSetUserError();
  const { mutate, isPending } = useCreateMutation({
    mutationKey: SHOPPINGLISTS_KEYS.acceptShareListInvitation,
    document: acceptListShareUrlDocument,
    onError: (error) => setUserError({ error }),
    async onSuccess({ acceptListShare }) {
      const id = acceptListShare?.list?.id;
      if (!id) return;
      // An earlier visit may have ended with the news that the list is gone.
      client.removeQueries({ queryKey: SHOPPINGLISTS_KEYS.shoppinglist({ id }) });
      // Joining the list of a brand takes the place of the customer's own, which would open until this is known.
      await client.invalidateQueries({
        queryKey: SHOPPINGLISTS_KEYS.shoppinglists(),
        refetchType: 'all',
      });
      onSuccess(id);
    },
  });
  return { acceptShareListInvitation: (code: string) => mutate({ code }), isJoining: isPending };
}
