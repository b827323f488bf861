import { useRef } from 'react';
import { useLatestCallback } from './useLatestCallback';

/** For what takes a while and may not run twice at once: whoever presses again meanwhile changes nothing. */
export function useOneAtATime<Given extends unknown[]>(
  action: (...given: Given) => Promise<unknown>,
) {
  const isRunning = useRef(false);
  return useLatestCallback(async (...given: Given) => {
    if (isRunning.current) return;
    isRunning.current = true;
    try {
      await action(...given);
    } finally {
      isRunning.current = false;
    }
  });
}
