import { type DependencyList, useEffect } from 'react';
import { useAppLifecycle } from './appLifecycle';

/** The other half of `useForegroundEffect`: runs when the app leaves the foreground. */
export function useBackgroundEffect(
  effect: () => void | (() => void),
  dependencies: DependencyList = [],
): void {
  const state = useAppLifecycle();
  useEffect(() => {
    if (state !== 'inactive' && state !== 'background') return undefined;
    const cleanUp = effect();
    return typeof cleanUp === 'function' ? cleanUp : undefined;
    // oxlint-disable-next-line react-hooks/exhaustive-deps, react/exhaustive-effect-dependencies -- the caller's own list
  }, [state, effect, ...dependencies]);
}
