import { useEffect } from 'react';
import { AppLifecycle } from './appLifecycle';

/** Calls back each time the app returns to the foreground, not when it is first shown. */
export function useForegroundStateListener(callback: () => unknown): void {
  useEffect(() => {
    const subscription = AppLifecycle.addEventListener('change', (state) => {
      if (state === 'active') callback();
    });
    return () => subscription.remove();
  }, [callback]);
}
