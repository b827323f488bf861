import { useMutation } from '@tanstack/react-query';
import { useEffect } from 'react';
import { isNotFoundClientError } from '@/app/server/clientError';
import { useSetUserError } from '@/app/store/useUserError';
import { useTranslation } from '@/i18n/useTranslation';
import { joinList, openInvitations } from '../changes/joinList';
import { SHOPPINGLISTS_KEYS } from '../data/queryKeys';
import type { ShoppingListSummary } from '../domain/listTypes';

type Options = {
  code?: string;
  onSuccess: (list: ShoppingListSummary) => void;
};

/** Joins a list by the code of its invitation. */
export function useAcceptShareListInvitation({ code = '', onSuccess }: Options) {
  const { t } = useTranslation();
  const setUserError = useSetUserError();
  useEffect(() => {
    openInvitations.add(code);
    return () => void openInvitations.delete(code);
  }, [code]);
  const { mutate, isPending } = useMutation({
    mutationKey: SHOPPINGLISTS_KEYS.acceptShareListInvitation,
    mutationFn: () => joinList({ code }),
    onError: (error) =>
      setUserError({
        error,
        // Its owner has stopped sharing since.
        message: isNotFoundClientError(error)
          ? t('ShoppingLists.Shared.InvitationEnded')
          : undefined,
      }),
    onSuccess({ acceptListShare }) {
      if (acceptListShare?.list) onSuccess(acceptListShare.list);
    },
  });
  return { acceptShareListInvitation: () => mutate(), isJoining: isPending };
}
