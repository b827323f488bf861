import { useRef } from 'react';
import { useFrontEffect } from '@/navigation/focus/useScreenEvents';

/** Shows what a link points at once the screen is there, and not again when the customer comes back to it. */
export function useOnArrival(isAskedFor: boolean, show: () => void): void {
  const isDone = useRef(false);
  useFrontEffect(isAskedFor, () => {
    if (isDone.current) return;
    isDone.current = true;
    show();
  });
}
