import { useMutation } from '@tanstack/react-query';
import { type CreateOrUpdateListItemsItem, EnsignCountryCode } from '@/api/schema';
import { useSetUserError } from '@/app/store/useUserError';
import { NO_STORE, useDKMPreferredStore } from '@/features/stores';
import { putManyItems } from '../changes/putManyItems';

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

/** Puts many things on a list at once, for which a connection is needed. */
export function useCreateOrUpdateListItems() {
  const setUserError = useSetUserError();
  const { preferredStoreID } = useDKMPreferredStore();
  const { mutateAsync, isPending } = useMutation({ mutationFn: putManyItems });

  /** Gives what became of the items; nothing when the request has failed, which the customer is told. */
  async function handleCreateOrUpdateListItems(
    request: ManyItems,
    { retryAction = () => void handleCreateOrUpdateListItems(request) }: Retry = {},
  ) {
    try {
      return await mutateAsync({
        ...request,
        // The list itself is asked for anew, with the prices of the store.
        placeId: preferredStoreID.is === 'some' ? preferredStoreID.value : NO_STORE,
        ensignCountryCode: EnsignCountryCode.HarvelBelgium,
      });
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
