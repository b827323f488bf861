import type { ListSubTypeV2 } from '@/api/schema';
import { useOneAtATime } from '@/app/helpers/useOneAtATime';
import { useOfflineToast } from '@/app/internet/useOfflineToast';
import { openShareSheet } from '@/app/links/openShareSheet';
import { useSetUserError } from '@/app/store/useUserError';
import { useProfileFirstName } from '@/features/profile';
import { useTranslation } from '@/i18n/useTranslation';
import { handleShareSheetTracking } from '../analytics/trackListSharing';
import { useShoppingListName } from '../data/shoppingList';
import { getListTitle } from '../domain/getListTitle';
import { useCreateListShareURL } from './useCreateListShareURL';

type Options = {
  listId: string;
  listSubType?: ListSubTypeV2 | null;
  /** Nothing was sent. Why shows as a toast, which a sheet would cover. */
  onFailure?: () => void;
};

/** In milliseconds: it comes within this time. */
const SECOND_PRESS = 1_000;

/** Makes an invitation and lets the customer send it to somebody. */
export function useListSharingSheet({ listId, listSubType, onFailure }: Options) {
  const { t } = useTranslation();
  const { performOnline } = useOfflineToast();
  const { firstName } = useProfileFirstName();
  const { name } = useShoppingListName({ listId });
  const { handleCreateShareListURL } = useCreateListShareURL({ listId });
  const setUserError = useSetUserError();

  /** Whoever presses twice gets one sheet to send it with. */
  const shareList = useOneAtATime(async (onStart?: () => void) => {
    onStart?.();
    await performOnline({ onSuccess: invite, onCancel: async () => onFailure?.() });
  });

  async function invite() {
    const url = await handleCreateShareListURL(() => void shareList());
    if (!url) return onFailure?.();
    // Not every system tells that its sheet has closed.
    void send(url);
    await new Promise((resolve) => setTimeout(resolve, SECOND_PRESS));
  }

  async function send(url: string) {
    const nameList = getListTitle({ subType: listSubType, name }, t);
    try {
      const { action, activityType } = await openShareSheet({
        url,
        // Not in all languages does it end with the blank that keeps the link apart.
        message: `${t('ShoppingLists.Share.body', { firstNameOwner: firstName, nameList }).trimEnd()} `,
        subject: t('ShoppingLists.Share.Subject', { firstName }),
      });
      if (action === 'sharedAction' && activityType)
        handleShareSheetTracking({ listId, listSubType, activityType });
    } catch (error) {
      // After a slow answer a browser has forgotten that the customer has asked for this.
      onFailure?.();
      setUserError({
        error,
        tracking: { topic: 'something went wrong while sharing the list' },
        retryAction: () => void send(url),
      });
    }
  }

  return shareList;
}
