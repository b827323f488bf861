import { useCallback, useEffect, useRef, useState } from 'react';
import { useLatestCallback } from './useLatestCallback';

/**
 * Holds a press back until what it depends on is known, and then does what the last drawing has given. Of several
 * presses meanwhile the last one counts.
 */
export function useOnceReady<Given extends unknown[]>(
  isReady: boolean,
  action: (...given: Given) => void,
) {
  const run = useLatestCallback(action);
  const held = useRef<Given>(undefined);
  const [isAsked, setIsAsked] = useState(false);
  useEffect(() => {
    const given = held.current;
    if (!isReady || !given) return;
    held.current = undefined;
    run(...given);
  }, [isReady, run]);
  const press = useCallback(
    (...given: Given) => {
      if (isReady) {
        run(...given);
        return;
      }
      held.current = given;
      setIsAsked(true);
    },
    [isReady, run],
  );
  return [press, isAsked && !isReady] as const;
}
