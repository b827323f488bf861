import { useNavigation } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { isNotFoundClientError } from '@/app/server/clientError';
import { useSetUserError } from '@/app/store/useUserError';
import { isValidString } from '@/app/text/isString';
import { useTranslation } from '@/i18n/useTranslation';
import { useFrontEffect } from '@/navigation/focus/useScreenEvents';
import { findShownList } from '../data/findShownList';
import { SHOPPINGLISTS_KEYS } from '../data/queryKeys';

/**
 * Closes the screen of a list that the server no longer knows: its owner has deleted it or ended the sharing, perhaps
 * from another device. Tells whether it is so.
 */
export function useLeaveGoneList(listId: string | null | undefined, error: Error | null): boolean {
  const navigation = useNavigation();
  const client = useQueryClient();
  const setUserError = useSetUserError();
  const { t } = useTranslation();
  const gone = isValidString(listId) && isNotFoundClientError(error) ? error : null;

  const tell = useEffectEvent((id: string) => {
    void client.invalidateQueries({ queryKey: SHOPPINGLISTS_KEYS.shoppinglists() });
    const isKnownAsShared =
      client.getQueryData(SHOPPINGLISTS_KEYS.shoppinglistMembers({ listId: id })) !== undefined ||
      findShownList(client, id)?.isShared;
    if (isKnownAsShared)
      setUserError({
        error: gone,
        message: t('errors:ShoppingLists.Shared.FetchFailed'),
        tracking: { topic: 'The requested shared list is not available' },
      });
  });
  useEffect(() => {
    if (gone && listId) tell(listId);
  }, [gone, listId]);
  // From under another screen it can't go before the customer comes back.
  useFrontEffect(gone !== null, () => navigation.goBack());
  return gone !== null;
}
