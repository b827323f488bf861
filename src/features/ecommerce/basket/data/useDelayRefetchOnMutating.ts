import { useCallback, useEffect, useRef } from 'react';
import { useIsMutating } from './mutating';

/** Asks the server again once it knows what is on its way. Several wishes in the meantime are one request. */
export function useDelayRefetchOnMutating(refetch: () => unknown) {
  const isMutating = useIsMutating();
  const isPending = useRef(false);
  useEffect(() => {
    if (!isPending.current || isMutating) return;
    isPending.current = false;
    refetch();
  }, [isMutating, refetch]);
  return useCallback(() => {
    if (isMutating) isPending.current = true;
    else refetch();
  }, [isMutating, refetch]);
}
