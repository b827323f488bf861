import { type DependencyList, useEffect } from 'react';
import { useAppLifecycle } from './appLifecycle';

/** Like `useEffect`, but only while the app is in the foreground: its cleanup runs when the app leaves it. */
export function useForegroundEffect(
  effect: () => void | (() => void),
  dependencies: DependencyList = [],
): void {
  const state = useAppLifecycle();
  useEffect(() => {
    if (state !== 'active') return undefined;
    const cleanUp = effect();
    return typeof cleanUp === 'function' ? cleanUp : undefined;
    // oxlint-disable-next-line react-hooks/exhaustive-deps, react/exhaustive-effect-dependencies -- the caller's own list
  }, [state, effect, ...dependencies]);
}
