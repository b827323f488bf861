import { useQueryClient } from '@tanstack/react-query';
import { type CreateOrUpdateListItemsItem, EnsignCountryCode } from '@/api/schema';
import { judge } from '@/app/cache/changes/judge';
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
type Retry = {
  /** For who goes on from the answer: sends the same request again. Items with the same ids aren't added twice. */
  retryAction?: () => void;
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
    // Who has no connection is told so, in place of waiting for the answer.
    networkMode: 'always',
    // The items can be there although the answer was lost. Those with the same ids aren't added twice.
    retry: (failures, error) => failures === 0 && judge(error) === 'unanswered',
  });

  /** Gives what became of the items; nothing when the request has failed, which the customer is told. */
  async function handleCreateOrUpdateListItems(
    request: ManyItems,
    { retryAction = () => void handleCreateOrUpdateListItems(request) }: Retry = {},
  ) {
    try {
      const { createOrUpdateListItems: result } = await mutateAsync({
        ...request,
        placeId: preferredStoreID ?? '',
        ensignCountryCode: EnsignCountryCode.HarvelBelgium,
      });
      if (isNonEmptyArray(result?.items)) {
        const { listId: id } = request;
        // Whoever opens the list now finds them there.
        void client.invalidateQueries({
          queryKey: SHOPPINGLISTS_KEYS.shoppinglist({ id }),
          refetchType: 'all',
        });
        void client.invalidateQueries({ queryKey: SHOPPINGLISTS_KEYS.shoppinglists() });
      }
      return result;
    } catch (error) {
      setUserError({
        error,
        tracking: { topic: 'something went wrong while creating or updating list items' },
        retryAction,
      });
      return undefined;
    }
  }

  return { handleCreateOrUpdateListItems, isCreatingOrUpdateListItems: isPending };
}
