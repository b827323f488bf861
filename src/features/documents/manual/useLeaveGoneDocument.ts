import { useNavigation } from '@react-navigation/native';
import { type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { APIError } from '@/app/cache/APIError';
import { isNotFoundClientError } from '@/app/server/clientError';
import { useFrontEffect } from '@/navigation/focus/useScreenEvents';

/** A failure is told, but not that of a document that is gone. */
export const DOCUMENT_FEEDBACK = {
  error: new APIError({ withUserFeedback: true, shouldIgnoreError: isNotFoundClientError }),
};

type Options = {
  /** What was typed goes only when the customer says so. */
  isBeingEdited?: boolean;
};

/**
 * Closes the screen of a document that the server no longer knows: it was deleted, perhaps on another phone. The list
 * learns of it. Tells whether it is so.
 */
export function useLeaveGoneDocument(
  error: Error | null,
  listKey: QueryKey,
  { isBeingEdited = false }: Options = {},
): boolean {
  const navigation = useNavigation();
  const client = useQueryClient();
  const isGone = isNotFoundClientError(error);
  useEffect(() => {
    if (isGone) void client.invalidateQueries({ queryKey: listKey });
  }, [client, isGone, listKey]);
  useFrontEffect(isGone && !isBeingEdited, () => navigation.goBack());
  return isGone;
}
