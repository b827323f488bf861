import { useMutation, useQueryClient } from '@tanstack/react-query';
import { doOnce } from '@/app/cache/doOnce';
import { useRequest } from '@/app/cache/useRequest';
import { useIsLeft } from '@/app/helpers/useIsLeft';
import { isNotFoundClientError } from '@/app/server/clientError';
import { useSetUserError } from '@/app/store/useUserError';
import { useTranslation } from '@/i18n/useTranslation';
import { SHOPPINGLISTS_KEYS } from '../data/queryKeys';
import { acceptListShareUrlDocument } from '../operations';

/** Joins a list by the code of its invitation. */
export function useAcceptShareListInvitation({
  onSuccess,
}: {
  onSuccess: (listId: string) => void;
}) {
  const client = useQueryClient();
  const { t } = useTranslation();
  const setUserError = useSetUserError();
  const accept = useRequest(acceptListShareUrlDocument);
  const isLeft = useIsLeft();
  const { mutate, isPending } = useMutation({
    mutationKey: SHOPPINGLISTS_KEYS.acceptShareListInvitation,
    mutationFn: (code: string) => {
      // Whoever takes part already is only told which list it is, so asking again is a way to look.
      const join = () => accept({ code });
      // Whoever has closed the invitation since must not join later.
      return doOnce(join, async () => (isLeft.current ? { acceptListShare: null } : join()));
    },
    onError: (error) =>
      setUserError({
        error,
        // Its owner has stopped sharing since.
        message: isNotFoundClientError(error)
          ? t('ShoppingLists.Shared.InvitationEnded')
          : undefined,
      }),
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
  return { acceptShareListInvitation: mutate, isJoining: isPending };
}
