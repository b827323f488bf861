import { useEffect, useRef } from 'react';
import { useIsUserRegistered } from './authAccessors';

/** Runs the callback when somebody signs in while the screen is shown. */
export function useLoginEffect(callback: () => void): void {
  const isRegistered = useIsUserRegistered();
  const wasRegistered = useRef(isRegistered);
  const latest = useRef(callback);
  useEffect(() => {
    latest.current = callback;
  });
  useEffect(() => {
    if (isRegistered && !wasRegistered.current) latest.current();
    wasRegistered.current = isRegistered;
  }, [isRegistered]);
}
