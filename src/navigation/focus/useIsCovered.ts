import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useSyncExternalStore } from 'react';

/**
 * Whether another screen lies over this one. What stands in no screen is never covered. A view that is covered may not
 * leave with an animation: a browser would lay out its whole screen again to measure what nobody sees.
 */
export function useIsCovered(): boolean {
  const navigation = use(NavigationContext);
  const subscribe = useCallback(
    (tell: () => void) => {
      const stopListening = [
        navigation?.addListener('focus', tell),
        navigation?.addListener('blur', tell),
      ];
      return () => stopListening.forEach((stop) => stop?.());
    },
    [navigation],
  );
  const isCovered = () => navigation !== undefined && !navigation.isFocused();
  return useSyncExternalStore(subscribe, isCovered, isCovered);
}
