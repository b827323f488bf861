import { useIsFocused } from '@react-navigation/native';
import { type DependencyList, useEffect } from 'react';
import { afterInteractions } from '@/ui/afterInteractions';

/**
 * Runs each time the screen is shown, but not before it has finished arriving, and again when
 * something in the list changes.
 */
export function useFocusEffectAfterInteractions(
  callback: () => void,
  dependencies: DependencyList = [],
) {
  const isFocused = useIsFocused();
  /* oxlint-disable react/exhaustive-effect-dependencies, react-hooks/exhaustive-deps -- only the list decides */
  useEffect(() => {
    if (!isFocused) return;
    const task = afterInteractions(callback);
    return () => task.cancel();
  }, [isFocused, ...dependencies]);
  /* oxlint-enable */
}
