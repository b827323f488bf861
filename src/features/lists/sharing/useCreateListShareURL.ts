/*
 * Requests an invitation to a list and passes on its link. A failure doesn't reach the caller as
 * an exception, so the caller has to check for `undefined` before using the result.
 */
import { useSetUserError } from '@/app/store/useUserError';
import { createInvitation } from '../changes/sharing';

export function useCreateListShareURL({ listId }: { listId: string }) {
  const setUserError = useSetUserError();

  /** Nothing after a failure: the customer is told, and can start again with `onRetry`. */
  async function handleCreateShareListURL(onRetry: () => void): Promise<string | undefined> {
    try {
      // Without `await` a rejected request would get past the `catch`.
      const { createListShareURL } = await createInvitation({ listId });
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
