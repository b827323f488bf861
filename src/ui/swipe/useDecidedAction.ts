import { useCallback, useEffect, useRef } from 'react';

/**
 * What the customer has decided by letting go runs once, for the row as it was then: whatever happens to the row
 * while it slides out, even when it goes with its screen.
 */
export function useDecidedAction() {
  const decided = useRef<(() => void) | undefined>(undefined);

  /** False when the row is already on its way out for something else. */
  const decide = useCallback((action: () => void) => {
    if (decided.current) return false;
    decided.current = action;
    return true;
  }, []);
  const run = useCallback(() => {
    const action = decided.current;
    decided.current = undefined;
    action?.();
  }, []);

  useEffect(() => run, [run]);
  return { decide, run };
}
