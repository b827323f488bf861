import { startTransition, useEffect, useState } from 'react';

/**
 * True once everything around stands. What waits for it is drawn in the background: a screen and its list at once take
 * longer than a frame may. (`useDeferredValue` doesn't wait within what is deferred itself, as whole screens are.)
 */
export function useOwnTurn(isNeeded = true): boolean {
  const [isOwnTurn, setIsOwnTurn] = useState(false);
  useEffect(() => startTransition(() => setIsOwnTurn(isNeeded)), [isNeeded]);
  return isNeeded && isOwnTurn;
}
