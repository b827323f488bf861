import { useCallback, useEffect, useRef } from 'react';
import { isSending, useIsSending } from '@/app/cache/changes/wiring';

type Refetch = (options?: { cancelRefetch?: boolean }) => unknown;

/** Asks the server again once it knows what is on its way. Several wishes in the meantime are one request. */
export function useDelayRefetchOnMutating(refetch: Refetch) {
  const isMutating = useIsSending();
  const isPending = useRef(false);
  useEffect(() => {
    if (!isPending.current || isMutating) return;
    isPending.current = false;
    // One that has begun earlier brings what was.
    void refetch();
  }, [isMutating, refetch]);
  return useCallback(() => {
    if (isSending()) isPending.current = true;
    else void refetch({ cancelRefetch: false });
  }, [refetch]);
}
