import { useQueryClient } from '@tanstack/react-query';
import { useCreateMutation } from '@/app/cache/useCreateMutation';
import { useSetUserError } from '@/app/store/useUserError';
import { SHOPPINGLISTS_KEYS } from '../data/queryKeys';
import { createListShareURLDocument } from '../operations';

/** A new invitation to a list. From then on the list counts as shared. */
export function useCreateListShareURL({ listId }: { listId: string }) {
  const client = useQueryClient();
  const setUserError = useSetUserError();
  const { mutateAsync } = useCreateMutation({
    mutationKey: SHOPPINGLISTS_KEYS.createListShareURL,
    document: createListShareURLDocument,
  });

  /** Nothing after a failure: the customer is told, and can start again with `onRetry`. */
  async function handleCreateShareListURL(onRetry: () => void): Promise<string | undefined> {
    try {
      const { createListShareURL } = await mutateAsync({ listId });
      void client.invalidateQueries({ queryKey: SHOPPINGLISTS_KEYS.shoppinglists() });
      void client.invalidateQueries({ queryKey: SHOPPINGLISTS_KEYS.shoppinglist({ id: listId }) });
      return createListShareURL?.url ?? undefined;
    } catch (error) {
      setUserError({
        error,
        tracking: { topic: 'something went wrong while creating the list share URL' },
        retryAction: onRetry,
      });
      return undefined;
    }
  }
  return { handleCreateShareListURL };
}
