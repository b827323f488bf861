import { useEffect } from 'react';
import { followAppState } from './appLifecycle';

/** Calls back each time the app returns to the foreground, not when it is first shown. */
export function useForegroundStateListener(callback: () => unknown): void {
  useEffect(
    () =>
      followAppState((state) => {
        if (state === 'active') callback();
      }),
    [callback],
  );
}
