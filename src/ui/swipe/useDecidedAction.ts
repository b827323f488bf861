import { useCallback, useEffect, useRef } from 'react';
import { followAppState } from '@/app/device/appLifecycle';

/**
 * What the customer has decided by letting go runs once, for the row as it was then: whatever happens to the row
 * while it slides out, even when it goes with its screen or the phone goes into a pocket.
 */
export function useDecidedAction() {
  const decided = useRef<{ action: () => void; unfollow: () => void } | undefined>(undefined);

  const run = useCallback(() => {
    const { action, unfollow } = decided.current ?? {};
    decided.current = undefined;
    unfollow?.();
    action?.();
  }, []);
  /** False when the row is already on its way out for something else. */
  const decide = useCallback(
    (action: () => void) => {
      if (decided.current) return false;
      decided.current = { action, unfollow: followAppState(run) };
      return true;
    },
    [run],
  );

  useEffect(() => run, [run]);
  return { decide, run };
}
