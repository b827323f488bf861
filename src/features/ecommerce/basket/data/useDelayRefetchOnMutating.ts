import { useCallback, useEffect, useState } from 'react';
import { useIsMutating } from './mutating';

/** Asks the server again once it knows what is on its way. Several wishes in the meantime are one request. */
export function useDelayRefetchOnMutating(refetch: () => unknown) {
  const isMutating = useIsMutating();
  const [isPending, setIsPending] = useState(false);
  useEffect(() => {
    if (!isPending || isMutating) return;
    setIsPending(false);
    refetch();
  }, [isPending, isMutating, refetch]);
  return useCallback(() => {
    if (isMutating) setIsPending(true);
    else refetch();
  }, [isMutating, refetch]);
}
