import { useQueryClient } from '@tanstack/react-query';
import { type CreateOrUpdateListItemsItem, EnsignCountryCode } from '@/api/schema';
import { useCreateMutation } from '@/app/cache/useCreateMutation';
import { isNonEmptyArray } from '@/app/helpers/lists';
import { useSetUserError } from '@/app/store/useUserError';
import { useDKMPreferredStore } from '@/features/stores';
import { createOrUpdateListItemsDocument } from '../operations';
import { SHOPPINGLISTS_KEYS } from './queryKeys';

type ManyItems = {
  listId: string;
  items: CreateOrUpdateListItemsItem[];
  /** The given amounts hold, in place of being added to those on the list. */
  ignoreExistingQuantity?: boolean;
};

/**
 * Puts many things on a list at once. The server decides which are there already, so this needs a connection, and
 * the list shows them once it has answered.
 */
export function useCreateOrUpdateListItems() {
  const client = useQueryClient();
  const setUserError = useSetUserError();
  const { preferredStoreID } = useDKMPreferredStore();
  const { mutateAsync, isPending } = useCreateMutation({
    mutationKey: SHOPPINGLISTS_KEYS.createOrUpdateListItems,
    document: createOrUpdateListItemsDocument,
  });

  /** Gives what became of the items; nothing when the request has failed, which the customer is told. */
  async function handleCreateOrUpdateListItems(request: ManyItems) {
    try {
      const { createOrUpdateListItems: result } = await mutateAsync({
        ...request,
        placeId: preferredStoreID ?? '',
        ensignCountryCode: EnsignCountryCode.HarvelBelgium,
      });
      if (isNonEmptyArray(result?.items)) {
        const { listId: id } = request;
        void client.invalidateQueries({ queryKey: SHOPPINGLISTS_KEYS.shoppinglist({ id }) });
        void client.invalidateQueries({ queryKey: SHOPPINGLISTS_KEYS.shoppinglists() });
      }
      return result;
    } catch (error) {
      setUserError({
        error,
        tracking: { topic: 'something went wrong while creating or updating list items' },
        retryAction: () => void handleCreateOrUpdateListItems(request),
      });
      return undefined;
    }
  }

  return { handleCreateOrUpdateListItems, isCreatingOrUpdateListItems: isPending };
}
