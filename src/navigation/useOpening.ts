import { useEffectEvent, useLayoutEffect } from 'react';
import { useKeptState } from './useKeptState';

/**
 * Runs when a screen opens, but not when the page is loaded again: the screen then goes on with what it had. Once for
 * each screen.
 */
export function useOpening(begin: () => void): void {
  const [hasBegun, setHasBegun] = useKeptState('has begun', false);
  const beginNow = useEffectEvent(begin);
  useLayoutEffect(() => {
    if (hasBegun) return;
    beginNow();
    setHasBegun(true);
  }, [hasBegun, setHasBegun]);
}
