import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Shows what a link points at once the screen is there, and not again when the customer comes back to it. */
export function useOnArrival(isAskedFor: boolean, show: () => void): void {
  const isFocused = useIsFocused();
  const isDone = useRef(false);
  const showOnce = useEffectEvent(show);
  useEffect(() => {
    if (!isAskedFor || !isFocused || isDone.current) return;
    isDone.current = true;
    showOnce();
  }, [isAskedFor, isFocused]);
}
